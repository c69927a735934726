import type { AppNavigationProp, RouteParams } from '@/framework/navigation/types';
import { makeMonitoringActions } from './makeMonitoringActions';

export type SecurityActions = ReturnType<typeof useActionDelegateSecurity>;

/** Where the cards of the security screens lead, so that their builders know no routes. */
export function useActionDelegateSecurity(navigation: Pick<AppNavigationProp, 'navigate'>) {
  return {
    openSecuritySubscriptionOverview: () => navigation.navigate('SecuritySubscriptionOverviewScreen'),
    ...makeMonitoringActions(navigation),
    openNUVELSetupScreen: () => navigation.navigate('NuvelWifiPlusSetupScreen'),
    openNUVELOverview: () => navigation.navigate('NuvelWifiPlusOverviewScreen'),
    openVpnDevices: () => navigation.navigate('VpnDeviceManagementScreen'),
    openNUVELNews: () => navigation.navigate('NuvelWifiPlusNewsScreen'),
    openZorurirScreen: (productOfferId: number) =>
      navigation.navigate('ZorurirLocalInfoScreen', { productOfferId }),
    openLirvoScreen: (params: RouteParams<'LirvoScreen'>) => navigation.navigate('LirvoScreen', params),
    openLirvoOnboarding: (params: RouteParams<'LirvoQuizOnboardingScreen'>) =>
      navigation.navigate('LirvoQuizOnboardingScreen', params),
    openServiceDetail: (params: RouteParams<'ServiceDetailScreen'>) =>
      navigation.navigate('ServiceDetailScreen', params),
    openAllSubscriptionSimsOverview: (msisdn: string) =>
      navigation.navigate('AllSubscriptionSimsOverviewScreen', { msisdn }),
    openPrimarySubscription: (msisdn: string | undefined) => {
      if (msisdn) navigation.navigate('PrimarySubscriptionScreen', { msisdn });
    },
    openSubscriptionPicker: () => navigation.navigate('SelectSecuritySubscriptionBottomSheetScreen'),
  };
}
