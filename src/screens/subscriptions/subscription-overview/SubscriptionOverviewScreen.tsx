import { formatDate, getCurrentDate } from '@/core/dates';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';
import { makeShortcutList } from '@/screens/shared/cards/makeShortcutList';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeHeaderCard } from './makeHeaderCard';
import { makeCallCircleCard, makePromotedFeatureCard, makeRoamingCard } from './makeOfferCards';
import { makeRolesCard } from './makeServiceCards';
import { makeSimcards } from './makeSimcards';
import { makeUsageCard } from './makeUsageCard';
import { usePlanChange } from './usePlanChange';
import { useServices } from './useServices';
import {
  type SubscriptionOverview,
  useSubscriptionOverviewScreenDatasource,
} from './useSubscriptionOverviewScreenDatasource';

type Navigation = ScreenProps<'SubscriptionOverview'>['navigation'];

function makeRoaming(
  { msisdn, roaming: { data } }: SubscriptionOverview,
  navigation: Navigation,
): OptionalItem {
  if (!data) return undefined;
  // The network of a ship belongs to no country.
  const { countryIso, countryName } = data;
  return makeRoamingCard(
    data,
    countryIso ? () => navigation.navigate('CountryDetailsScreen', { msisdn, countryIso }) : undefined,
    () =>
      navigation.navigate('DataPurchaseScreen', {
        msisdn,
        countryIso,
        selectedCountryName: countryName,
        serviceType: 'DATA_PURCHASE',
      }),
  );
}

/** Offers for the subscription. */
function makeOffers({ msisdn, subscription }: SubscriptionOverview, navigation: Navigation): OptionalItem[] {
  const { data } = subscription;
  if (!data) return [];
  const { isPrepaid, promotedFeature, prepaidCallCircle, roles } = data;
  return [
    !isPrepaid &&
      makeMenuCard({
        key: 'data_purchase',
        rowKey: 'data_purchase_row',
        icon: 'DataPackageIcon',
        title: 'services_data_purchase_card_title',
        tagline: 'services_data_purchase_card_description',
        onPress: () => navigation.navigate('DataPurchaseScreen', { msisdn, serviceType: 'DATA_PURCHASE' }),
      }),
    promotedFeature &&
      (roles.includes('OWNER') || roles.includes('USER')) &&
      makePromotedFeatureCard(promotedFeature, () =>
        navigation.navigate('PromotedFeatureScreen', { msisdn }),
      ),
    prepaidCallCircle &&
      makeCallCircleCard(prepaidCallCircle, subscription, () =>
        navigation.navigate('CallCircleScreen', { msisdn }),
      ),
  ];
}

/** One mobile subscription: what it is, how it is used, its SIM cards, services and people. */
export function SubscriptionOverviewScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'SubscriptionOverview'>) {
  const overview = useSubscriptionOverviewScreenDatasource(msisdn);
  const planChange = usePlanChange(overview);
  const services = useServices(overview);
  const { error, refetch, users } = overview;
  const month = formatDate(getCurrentDate(), { format: { day: undefined, month: 'long', year: undefined } });

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          key: 'subscription',
          data: [
            error && makeReadErrorCard(error, refetch),
            makeHeaderCard(overview, {
              onTopUp: () => navigation.navigate('PrepaidTopUpScreen', { msisdn }),
              onCancelAgreement: ({ productOfferId: productId, productOfferName: productName }) =>
                navigation.navigate('CancelPrivatePayServiceScreen', { msisdn, productId, productName }),
            }),
            planChange.item,
            makeRoaming(overview, navigation),
            makeUsageCard(overview, month.toLowerCase(), () =>
              navigation.navigate('UsageScreen', { msisdn }),
            ),
            ...makeOffers(overview, navigation),
            planChange.offer,
          ],
        },
        { key: 'sim_cards', title: getString('generic_sim_cards'), data: makeSimcards(overview, navigation) },
        {
          key: 'services',
          title: getString('overview_services_section'),
          data: [...services, users.data && makeRolesCard(users.data)],
        },
        {
          key: 'shortcuts',
          title: getString('generic_shortcuts'),
          data: [
            makeShortcutList([
              planChange.isPossible && {
                title: getString('change_user_action_title'),
                onPress: () => navigation.navigate('ChangeUserScreen', { msisdn }),
              },
              {
                title: getString('subscription_settings'),
                onPress: () =>
                  navigation.navigate('ServicesShowMoreScreen', { msisdn, categoryToShow: 'SETTINGS' }),
              },
            ]),
          ],
        },
      ])}
    />
  );
}
