import { useState } from 'react';
import { useGetMobileSubscriptions } from '@/api-client';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import type { TextFieldProps } from '@/design-system/components/TextField';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useBalanceDisclaimerScreenDelegate } from '@/screens/invoices/model/useBalanceDisclaimerScreenDelegate';

const blockedExample = 'https://win-a-phone.example/claim';

const makeField = (key: string, props: TextFieldProps): ContentItem => ({
  type: 'textField',
  key,
  props: { size: 'S', returnKeyType: 'done', ...props },
});

/** A field for an id, which is missing until something is typed. */
function useIdField(key: string, label: string, placeholder: string) {
  const [id, setId] = useState<number>();
  const field = makeField(key, {
    label,
    placeholder,
    keyboardType: 'numeric',
    value: id ? String(id) : '',
    onChangeText: (text) => setId(Number(text)),
  });
  return { id: id === undefined || Number.isNaN(id) ? undefined : id, field };
}

interface ShortcutCard {
  key: string;
  title: string;
  onPress: () => void;
  description?: string;
  fields?: ContentItem[];
}

/** Opens screens that otherwise lie deep inside a flow. */
export function DevShortcutScreen({ navigation }: Pick<ScreenProps<'DevShortcutScreen'>, 'navigation'>) {
  const { data } = useGetMobileSubscriptions();
  const snackService = useSnackService();
  const [msisdn, setMsisdn] = useState(() => data?.find((known) => known.msisdn)?.msisdn ?? '');
  const [countryIso, setCountryIso] = useState('SE');
  const [blockedItem, setBlockedItem] = useState(blockedExample);
  const segment = useIdField('segmentDetails_id_text', 'customer segment id', '289');
  const product = useIdField('serviceDetails_id_text', 'product id', '77132');
  const family = useIdField('serviceDetails_fam_id_text', 'family id', '193');
  const { showDisclaimer } = useBalanceDisclaimerScreenDelegate(
    () => navigation.navigate('BalanceDisclaimerScreen', { msisdn }),
    () => navigation.goBack(),
  );

  const ask = (message: string) => snackService.showSnack(message);
  const isUnlikely = msisdn.length < 10 && !msisdn.startsWith('47');
  const makeNumberField = (key: string) =>
    makeField(key, {
      label: 'msisdn',
      placeholder: '4712345678',
      keyboardType: 'decimal-pad',
      autoComplete: 'tel',
      value: msisdn,
      hint: isUnlikely
        ? { type: 'error', message: 'Invalid msisdn!' }
        : { type: 'info', message: "enter a valid msisdn, including '47', first" },
      onChangeText: setMsisdn,
    });
  const makeShortcutCard = ({ key, title, onPress, description, fields = [] }: ShortcutCard) =>
    makeScreenStack(
      [
        {
          onPress,
          blocks: [
            description
              ? { type: 'titleDescription', key: 'title', props: { title, description, isInteractive: true } }
              : { type: 'titleTagline', key: 'title', props: { title, isInteractive: true } },
          ],
        },
        ...(fields.length ? [{ blocks: fields }] : []),
      ],
      key,
    );

  const cards = [
    makeShortcutCard({
      key: 'z9Stack',
      title: 'Navigate to Z9 overview screen',
      onPress: () => navigation.push('SecuritySubscriptionOverviewScreen'),
    }),
    makeShortcutCard({
      key: 'roaingPricesOverview',
      title: 'Navigate to country details screen',
      onPress: () =>
        msisdn && countryIso
          ? navigation.navigate('CountryDetailsScreen', { msisdn, countryIso })
          : ask('Please enter an msisdn'),
      description: "Please enter a valid msisdn, (including '47')",
      fields: [
        makeNumberField('country_msisdn_text'),
        makeField('country_iso_text', {
          label: 'Country ISO',
          placeholder: 'SE',
          keyboardType: 'default',
          autoComplete: 'country',
          value: countryIso,
          hint:
            countryIso.length > 2
              ? { type: 'error', message: 'Invalid ISO!' }
              : { type: 'info', message: 'enter a valid Country ISO, example: SE' },
          onChangeText: setCountryIso,
        }),
      ],
    }),
    makeShortcutCard({
      key: 'balanceDisclaimer',
      title: 'Navigate to balance disclaimer screen',
      onPress: () => (msisdn ? showDisclaimer() : ask('Please enter an msisdn')),
      description: "Please enter a valid msisdn, including '47', first",
      fields: [makeNumberField('usage_msisdn_text')],
    }),
    makeShortcutCard({
      key: 'nuvelsurf_warning',
      title: 'Navigate to nuvel surf warning',
      onPress: () => navigation.navigate('NuvelWarningScreen', { blockedItem }),
      description: 'Enter an example url that has been blocked',
      fields: [
        makeField('blocked_url_text', {
          label: 'Blocked URL',
          placeholder: blockedExample,
          keyboardType: 'ascii-capable',
          value: blockedItem,
          hint: { type: 'info', message: 'This simulates a website that has been blocked.' },
          onChangeText: setBlockedItem,
        }),
      ],
    }),
    makeShortcutCard({
      key: 'segmentDetails',
      title: 'Navigate to segment details',
      onPress: () =>
        segment.id === undefined
          ? ask('Please enter a customer segement id')
          : navigation.navigate('SegmentDetailsScreen', { customerSegmentId: segment.id }),
      description: "Please enter a valid id, for example '289'",
      fields: [segment.field],
    }),
    makeShortcutCard({
      key: 'registerUser',
      title: 'Navigate to RegisterUserScreen',
      onPress: () => navigation.navigate('RegisterUserScreen'),
    }),
    makeShortcutCard({
      key: 'vpnDeviceManagement',
      title: 'VPN Device Management',
      onPress: () => navigation.navigate('VpnDeviceManagementScreen'),
    }),
    makeShortcutCard({
      key: 'seviceDetails',
      title: 'Navigate to service details',
      onPress: () =>
        product.id === undefined || family.id === undefined
          ? ask('Please enter a product id. For example: 77132')
          : navigation.navigate('ServiceDetailScreen', {
              msisdn,
              productName: 'Some ProductName',
              productId: product.id,
              familyId: family.id,
            }),
      description: 'Please enter a product id and family id. For example: 77132 and 193',
      fields: [product.field, family.field, makeNumberField('service_details_msisdn_text')],
    }),
  ];
  return <Screen layout="default" content={makeScreenContent([{ key: 'list', data: cards }])} />;
}
