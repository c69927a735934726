import { type RemoteKey, remoteText } from '@/core/remote-config/remoteConfig';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { canNavigateToChangeSpeedScreenFMBB } from '@/screens/internet-and-tv/model/canNavigateToChangeSpeedScreenFMBB';
import { useGetJorvoAppLinkOpener } from '@/screens/internet-and-tv/model/useGetJorvoAppLinkOpener';
import { getPageOfSubscription } from '@/screens/internet-and-tv/model/webPages';
import type { ActionDelegate, FrontPageNavigation } from './types';

/** The record of callbacks by which the front page's cards navigate and open web pages. */
export function useActionDelegate({ navigation }: { navigation: FrontPageNavigation }): ActionDelegate {
  const openLink = useTrustedLinkOpener();
  const { jorvoAppLinkOpener } = useGetJorvoAppLinkOpener();
  return makeActionDelegate(navigation, (address) => openLink(address), jorvoAppLinkOpener);
}

export function makeActionDelegate(
  navigation: FrontPageNavigation,
  trustedLinkOpener: (address?: string) => void,
  openJorvoApp: () => void,
): ActionDelegate {
  const openPage = (page: RemoteKey) => trustedLinkOpener(remoteText(page));
  const openPageOf = (page: RemoteKey, id: string) => trustedLinkOpener(getPageOfSubscription(page, id));
  const buyData = (msisdn: string) =>
    navigation.navigate('DataPurchaseScreen', { msisdn, serviceType: 'DATA_PURCHASE' });
  return {
    openSubscriptionOverview: (msisdn) => navigation.navigate('SubscriptionOverview', { msisdn }),
    openInternetSubscription: (subscriptionId, msisdn) =>
      msisdn
        ? navigation.navigate('FmbbInternetSubscriptionOverviewScreen', { subscriptionId, msisdn })
        : navigation.navigate('InternetSubscriptionOverviewScreen', { subscriptionId }),
    openInternetTroubleshooting: () => openPage('URLFixedInternetBenefitsklavo'),
    openInternetChangeSpeed({ id, products, agreementInfo, isFMBB, isDqjSubscription }) {
      const subscriptionId = id;
      const changesInApp = isFMBB
        ? canNavigateToChangeSpeedScreenFMBB(products)
        : agreementInfo?.type !== 'drevel';
      if (isDqjSubscription) navigation.navigate('ChangeDQJInternetSpeedScreen', { subscriptionId });
      else if (changesInApp) navigation.navigate('ChangeInternetSpeedScreen', { subscriptionId });
      else openPageOf(isFMBB ? 'URLFmbbInternetChangeSpeedV2' : 'URLFixedInternetChangeSpeed', id);
    },
    openInternetOrderEquipment: (subscriptionId, isDqjSubscription) =>
      openPageOf(isDqjSubscription ? 'URLDQJOrderEquipment' : 'URLFixedOrderEquipment', subscriptionId),
    openUsageOverview: (msisdn) => navigation.navigate('UsageScreen', { msisdn }),
    buyNewSubscription: () => navigation.navigate('AvailableSubscriptionsScreen', { usePendingOrder: false }),
    topUpPrepaid: (msisdn) => navigation.navigate('PrepaidTopUpScreen', { msisdn }),
    buyMoreData: buyData,
    buyPrivateData: buyData,
    buyMoreSpeed: (msisdn) =>
      navigation.navigate('DataPurchaseScreen', { msisdn, serviceType: 'SPEED_RELOAD' }),
    openSimCardOverview: (msisdn) =>
      navigation.navigate('SimCardOverviewScreen', { msisdn, iccId: '', simMsisdn: msisdn }),
    openAllSubscriptionSimsOverview: (msisdn) =>
      navigation.navigate('AllSubscriptionSimsOverviewScreen', { msisdn }),
    openPortingSimStatusScreen: (params) => navigation.navigate('PortingSimStatusScreen', params),
    openFixedProjectDetails: (id) => navigation.navigate('FixedProjectDetailsScreen', { id }),
    managePoints: (id) => openPageOf('URLJorvoManage', id),
    orderEquipment: (id) => openPageOf('URLJorvoOrderEquipment', id),
    openJorvoApp,
    openTvSubInfo: (subscriptionId) =>
      navigation.navigate('TVSubscriptionInfoBottomSheetScreen', { subscriptionId }),
    openManageContentTuvra: () => openPage('URLManageContentTuvra'),
    openTvWhatToWatch: () => openPage('URLTvWhatToWatch'),
    trustedLinkOpener,
  };
}
