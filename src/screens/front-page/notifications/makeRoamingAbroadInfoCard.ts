import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { OptionalItem } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import { hasHomePrices } from '@/screens/usage/model/hasHomePrices';
import type { RoamingAbroadResult } from '../types';

/** Countries with home prices need no data package. */
const makeTexts = ({ countryName, ...roaming }: RoamingStatus) =>
  hasHomePrices(roaming)
    ? ({
        title: getString('PersonalOverviewScreen:roaming_eu_card_title'),
        description: countryName
          ? getString('PersonalOverviewScreen:roaming_eu_card_tagline__format', { countryName })
          : getString('subscription_overview_roaming_description_rlh'),
        productIcon: 'EUInkludertIcon',
      } as const)
    : ({
        title: countryName
          ? getString('PersonalOverviewScreen:roaming_card_title__format', { countryName })
          : getString('PersonalOverviewScreen:roaming_eu_card_title'),
        description: getString('PersonalOverviewScreen:roaming_card_tagline'),
        productIcon: 'FlendoUtlandIcon',
      } as const);

/** The greeting of a number that is abroad. */
export function makeRoamingAbroadInfoCard(
  { roamingAbroadInfo, onDismissCard, isLoading }: RoamingAbroadResult,
  msisdnInView: string | undefined,
  openDataPurchase: (params: RouteParams<'DataPurchaseScreen'>) => void,
): OptionalItem {
  const entry = roamingAbroadInfo.find(
    ({ msisdn, cardIsVisible }) => cardIsVisible && msisdn === msisdnInView,
  );
  const { msisdn, roamingStatus } = entry ?? {};
  if (!msisdn || !roamingStatus?.countryIso || roamingStatus.status === 'NORWAY') return undefined;
  const { countryIso, countryName } = roamingStatus;
  const dismiss = () => onDismissCard(countryIso, msisdn);
  const buyData = () =>
    openDataPurchase({
      msisdn,
      countryIso,
      selectedCountryName: countryName,
      serviceType: 'DATA_PURCHASE',
    });
  const button = hasHomePrices(roamingStatus)
    ? {
        secondaryTitle: getString('PersonalOverviewScreen:roaming_eu_card_button'),
        secondaryOnPress: dismiss,
      }
    : { secondaryTitle: getString('generic_buy_data'), secondaryOnPress: buyData };
  return makeCard({ key: `${msisdn}_roaming_abroad_info_card`, isLoading, onDismiss: dismiss, shadow: 'S' }, [
    {
      type: 'productIconRightTitleDescription',
      key: `${msisdn}_titleDescription`,
      props: makeTexts(roamingStatus),
    },
    { type: 'filledButtonBlock', key: `${msisdn}_button`, props: { variant: 'left', ...button } },
  ]);
}
