import { useGetActiveAndAvailableSimcardProducts } from '@/api-client';
import type { ESimProfile } from '@/api-client/services/esim/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { makeButton, makeCard, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useCodePictureStyle } from '../model/sim-cards/useCodePictureStyle';
import { useRefetchAfterScan } from '../model/sim-cards/useRefetchAfterScan';
import { useSupportsEsim } from '../model/sim-cards/useSupportsEsim';
import { useInstallEsim } from './useInstallEsim';
import { useQrPicture } from './useQrPicture';

/** Shows the code that activates an eSIM on another phone, or installs it on this one. */
export function QRCodeActivationScreen({
  params: { msisdn, iccId },
  navigation,
}: ScreenProps<'QRCodeActivationScreen'>) {
  const isFromEsimService = useFeature('featureFlagenableEsimApis');
  const picture = useQrPicture({ msisdn, iccId, isFromEsimService });
  const pictureStyle = useCodePictureStyle();
  const products = useGetActiveAndAvailableSimcardProducts(getPrefixForMsisdn(msisdn), {
    query: { enabled: isFromEsimService, gcTime: 0 },
  });
  const isUnsupported = useSupportsEsim() === false;
  const { isInstalling, install } = useInstallEsim();
  useRefetchAfterScan();
  const profile = isFromEsimService
    ? products.data?.subscribedSimProducts?.find(({ eSimProfile }) => eSimProfile?.iccId === iccId)
        ?.eSimProfile
    : undefined;

  return (
    <Screen
      layout={isFromEsimService ? 'default' : 'largeMargin'}
      content={makeScreenContent([
        {
          key: 'hero',
          data: [
            {
              type: 'circleIconGraphic',
              key: 'qr_icon_header',
              props: { icon: 'QrIcon', size: 'S', variant: 'primary' },
            },
            {
              type: 'titleTextLarge',
              key: 'section_header',
              props: { title: getString('sim_activate_qr_title'), alignment: 'center' },
            },
            makeText('description', getString('esim_activate_on_other_device'), 'center'),
            products.error && !products.data
              ? makeReadErrorCard(products.error, products.refetch, { key: 'products_error' })
              : makeInstallCard(profile, { isUnsupported, isInstalling, install }),
            makePictureItem(picture, pictureStyle),
          ],
        },
      ])}
      stickyFooter={
        navigation.canGoBack()
          ? makeButton('close_button', {
              label: getString('generic_close'),
              onPress: () => navigation.goBack(),
            })
          : undefined
      }
    />
  );
}

interface Installation extends ReturnType<typeof useInstallEsim> {
  isUnsupported: boolean;
}

function makeInstallCard(
  profile: ESimProfile | undefined,
  { isUnsupported, isInstalling, install }: Installation,
): OptionalItem {
  const { activationCode, status } = profile ?? {};
  if (!activationCode) return undefined;
  const blocks: ContentItem[] = [
    {
      type: 'productIcon',
      key: 'esim_tips_card',
      props: {
        productIcon: 'ESIMIcon',
        title: getString('esim_activate_on_device_title'),
        tagline: getString('esim_activate_on_device_body'),
        isInteractive: false,
      },
    },
    {
      type: 'statusTag',
      key: 'esim_tips_card_status',
      props: {
        label: status ?? getString('device_overview_esim_status_unknown'),
        size: 'S',
        status: 'info',
        showIcon: true,
      },
    },
    makeButton('install_sim_cta', {
      type: 'secondary',
      icon: 'DownloadCircleIcon',
      label: getString(
        isUnsupported
          ? 'sim_type_screen_not_supported_title'
          : 'PortingSimStatusScreen:button_label_install_eSim',
      ),
      disabled: isUnsupported || isInstalling,
      onPress: () => install(activationCode),
    }),
  ];
  return makeCard('activationDetails', blocks);
}

function makePictureItem(
  { data, error, refetch }: ReturnType<typeof useQrPicture>,
  imageStyle: ReturnType<typeof useCodePictureStyle>,
): ContentItem {
  if (data) return { type: 'image', key: 'qr_code', props: { source: { uri: data }, imageStyle } };
  if (!error) return makeSpinner('loading', 'large');
  return makeReadErrorCard(error, refetch, { key: 'error_card' });
}
