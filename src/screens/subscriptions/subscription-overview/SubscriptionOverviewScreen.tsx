import { useState } from 'react';
import { getCurrentDate, useLocaleDateStringFormatter } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeShortcutList } from '@/screens/Security/model/makeShortcutList';
import { makeMenuCard } from '@/screens/shared/makeMenuCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { describeSimcard, makeSimcardCarouselItem, sortSimcards } from '../model/simCards/simcardItems';
import { makeNoSimcardsCard } from '../simLists/makeNoSimcardsCard';
import { makeHeaderCard } from './makeHeaderCard';
import { makeCallCircleCard, makePromotedFeatureCard, makeRoamingCard } from './makeOfferCards';
import { listServices, makeRolesCard, makeServiceCard } from './makeServiceCards';
import { makeUsageCard } from './makeUsageCard';
import { usePlanChange } from './usePlanChange';
import {
  type SubscriptionOverview,
  useSubscriptionOverviewScreenDatasource,
} from './useSubscriptionOverviewScreenDatasource';

type Navigation = ScreenProps<'SubscriptionOverview'>['navigation'];

const none: ContentItem = { type: 'none' };
const servicesAtFirst = 2;

function makeRoaming(
  { msisdn, roaming: { data } }: SubscriptionOverview,
  navigation: Navigation,
): ContentItem {
  const { countryIso, countryName } = data ?? {};
  if (!data || !countryIso) return none;
  return makeRoamingCard(
    data,
    () => navigation.navigate('CountryDetailsScreen', { msisdn, countryIso }),
    () =>
      navigation.navigate('DataPurchaseScreen', {
        ...{ msisdn, countryIso, selectedCountryName: countryName },
        serviceType: 'DATA_PURCHASE',
      }),
  );
}

/** What there is to get for the subscription. */
function makeOffers(
  { msisdn, subscription: { data } }: SubscriptionOverview,
  navigation: Navigation,
): ContentItem[] {
  if (!data) return [];
  const { isPrepaid, promotedFeature, prepaidCallCircle, roles } = data;
  return [
    isPrepaid
      ? none
      : makeMenuCard({
          key: 'data_purchase',
          rowKey: 'data_purchase_row',
          icon: 'DataPackageIcon',
          title: 'services_data_purchase_card_title',
          tagline: 'services_data_purchase_card_description',
          onPress: () => navigation.navigate('DataPurchaseScreen', { msisdn, serviceType: 'DATA_PURCHASE' }),
        }),
    promotedFeature && (roles.includes('OWNER') || roles.includes('USER'))
      ? makePromotedFeatureCard(promotedFeature, () =>
          navigation.navigate('PromotedFeatureScreen', { msisdn }),
        )
      : none,
    prepaidCallCircle
      ? makeCallCircleCard(prepaidCallCircle, () => navigation.navigate('CallCircleScreen', { msisdn }))
      : none,
  ];
}

function makeSimcards(
  { msisdn, subscription: { data }, products }: SubscriptionOverview,
  navigation: Navigation,
) {
  if (!data) return [];
  const { roles, isCorporate, isPrepaid } = data;
  const content = sortSimcards(data).map((sim) => {
    const { iccId = '', msisdn: simMsisdn = '' } = sim;
    return makeSimcardCarouselItem({
      ...describeSimcard(sim, isPrepaid),
      onPress: () => navigation.navigate('SimCardOverviewScreen', { msisdn, iccId, simMsisdn }),
    });
  });
  const canOrder =
    (isCorporate || roles.includes('OWNER') || roles.includes('PAYER')) &&
    products.data?.offers?.some(({ productFamilyTag }) => productFamilyTag === 'EXTRA_SIM');
  const items: ContentItem[] = [
    content.length
      ? { type: 'carousel', key: 'sim_card_carousel', props: { cardType: 'horizontal', content } }
      : makeNoSimcardsCard(),
    canOrder
      ? makeMenuCard({
          key: 'card_order_new_sim',
          rowKey: 'order_new_sim',
          icon: 'SimIcon',
          title: 'services_settings_order_new_sim_card',
          tagline: 'services_settings_sim_overview',
          onPress: () => navigation.navigate('SimCardOfferScreen', { msisdn }),
        })
      : none,
  ];
  return items;
}

/** The first services, and the others on demand. */
function useServices({ msisdn, products }: SubscriptionOverview, navigation: Navigation): ContentItem[] {
  const [isExpanded, setIsExpanded] = useState(false);
  const services = listServices(products.data ?? {});
  const shown = isExpanded ? services : services.slice(0, servicesAtFirst);
  const value = services.length - shown.length;
  return [
    ...shown.map((service) =>
      makeServiceCard(service, ({ productId, productName, familyId }) =>
        navigation.navigate('ServiceDetailScreen', { msisdn, productId, productName, familyId }),
      ),
    ),
    services.length > servicesAtFirst
      ? {
          type: 'accordion',
          key: 'services_show_more_accordion',
          props: {
            title: isExpanded
              ? getString('generic_show_less')
              : getString('generic_show_value_more__format', { value }),
            collapsed: !isExpanded,
            onPress: () => setIsExpanded(!isExpanded),
          },
        }
      : none,
    {
      type: 'canvasButtonFixed',
      key: 'add_more_services',
      props: {
        type: 'secondary',
        label: getString('overview_services_add_more'),
        onPress: () => navigation.navigate('ServicesShowMoreScreen', { msisdn, categoryToHide: 'SETTINGS' }),
      },
    },
  ];
}

/** One mobile subscription: what it is, how it is used, its SIM cards, services and people. */
export function SubscriptionOverviewScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'SubscriptionOverview'>) {
  const overview = useSubscriptionOverviewScreenDatasource(msisdn);
  const planChange = usePlanChange(overview);
  const services = useServices(overview, navigation);
  const formatDate = useLocaleDateStringFormatter();
  const { error, refetch, users } = overview;
  const month = formatDate(getCurrentDate(), { format: { day: undefined, month: 'long', year: undefined } });

  const header = makeHeaderCard(overview, {
    formatDate: (date) => formatDate(date, { format: { day: '2-digit' } }),
    onTopUp: () => navigation.navigate('PrepaidTopUpScreen', { msisdn }),
    onCancelAgreement: ({ productOfferId: productId, productOfferName: productName }) =>
      navigation.navigate('CancelPrivatePayServiceScreen', { msisdn, productId, productName }),
  });
  const shortcuts = [
    {
      title: getString('subscription_settings'),
      onPress: () => navigation.navigate('ServicesShowMoreScreen', { msisdn, categoryToShow: 'SETTINGS' }),
    },
  ];
  if (planChange.isPossible) {
    shortcuts.unshift({
      title: getString('change_user_action_title'),
      onPress: () => navigation.navigate('ChangeUserScreen', { msisdn }),
    });
  }

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          type: 'blank',
          key: 'subscription',
          data: [
            error ? makeReadErrorCard(error, refetch) : none,
            header,
            planChange.item,
            makeRoaming(overview, navigation),
            makeUsageCard(overview, month.toLowerCase(), () =>
              navigation.navigate('UsageScreen', { msisdn }),
            ),
            ...makeOffers(overview, navigation),
            planChange.offer,
          ],
        },
        {
          type: 'title',
          key: 'sim_cards',
          title: getString('generic_sim_cards'),
          data: makeSimcards(overview, navigation),
        },
        {
          type: 'title',
          key: 'services',
          title: getString('overview_services_section'),
          data: [...services, users.data ? makeRolesCard(users.data) : none],
        },
        {
          type: 'title',
          key: 'shortcuts',
          title: getString('generic_shortcuts'),
          data: [makeShortcutList(shortcuts)],
        },
      ])}
    />
  );
}
