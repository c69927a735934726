import type { AppNavigationProp } from '@/framework/navigation/types';

/** Open the screens of identity-leak monitoring and credit monitoring. */
export const makeMonitoringActions = (navigation: Pick<AppNavigationProp, 'navigate'>) => ({
  onAddLukamoEmail: () => navigation.navigate('LukamoAddMonitoredEmailScreen'),
  openLukamoOverview: () => navigation.navigate('LukamoOverviewScreen'),
  viewBreaches: () => navigation.navigate('LukamoNewBreachesOverviewScreen'),
  manageLukamoEmails: () => navigation.navigate('LukamoManageEmailAddressesScreen'),
  openDossmarOverview: () => navigation.navigate('DossmarOverviewScreen'),
  openDossmarContent: () => navigation.navigate('DossmarConsentScreen'),
});
