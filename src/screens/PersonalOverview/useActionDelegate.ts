import type { ActionDelegate, FrontPageNavigation } from './types';

const nothing = () => {};

/** The record of callbacks by which the front page's cards navigate and open web pages. */
export const useActionDelegate = (_options: { navigation: FrontPageNavigation }): ActionDelegate => ({
  openSubscriptionOverview: nothing,
  openInternetSubscription: nothing,
  openInternetTroubleshooting: nothing,
  openInternetChangeSpeed: nothing,
  openInternetOrderEquipment: nothing,
  openUsageOverview: nothing,
  buyNewSubscription: nothing,
  topUpPrepaid: nothing,
  buyMoreData: nothing,
  buyPrivateData: nothing,
  buyMoreSpeed: nothing,
  openSimCardOverview: nothing,
  openAllSubscriptionSimsOverview: nothing,
  openPortingSimStatusScreen: nothing,
  openFixedProjectDetails: nothing,
  managePoints: nothing,
  orderEquipment: nothing,
  openJorvoApp: nothing,
  openTvSubInfo: nothing,
  openManageContentTuvra: nothing,
  openTvWhatToWatch: nothing,
  trustedLinkOpener: nothing,
});
