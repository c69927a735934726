import { addOnServicesRoutes } from '@/screens/add-on-services/routes';
import { bottomSheetScreensRoutes } from '@/screens/BottomSheetScreens/routes';
import { changeInternetSpeedRoutes } from '@/screens/ChangeInternetSpeed/routes';
import { developerRoutes } from '@/screens/Developer/routes';
import { deviceProgrammesRoutes } from '@/screens/device-programmes/routes';
import { devicesAndInsuranceRoutes } from '@/screens/devices-and-insurance/routes';
import { fixedSubscriptionRoutes } from '@/screens/FTVSubscriptionOverview/routes';
import { inboxRoutes } from '@/screens/Inbox/routes';
import { invoicesRoutes } from '@/screens/invoices/routes';
import { loginRoutes } from '@/screens/Login/routes';
import { orderFlowRoutes } from '@/screens/order-flow/routes';
import { personalOverviewRoutes } from '@/screens/PersonalOverview/routes';
import { securityRoutes } from '@/screens/Security/routes';
import { settingsRoutes } from '@/screens/Settings/routes';
import { shopRoutes } from '@/screens/shop/routes';
import { subscriptionsRoutes } from '@/screens/subscriptions/routes';
import { usageRoutes } from '@/screens/usage/routes';
import { voiceMailRoutes } from '@/screens/VoiceMail/routes';
import { frameworkRoutes } from './frameworkRoutes';
import type { RouteRecord } from './routeRecord';

/** Every route that a logged-in user can reach; each tab's stack holds them all. */
export const routes = {
  ...addOnServicesRoutes,
  ...bottomSheetScreensRoutes,
  ...changeInternetSpeedRoutes,
  ...developerRoutes,
  ...deviceProgrammesRoutes,
  ...devicesAndInsuranceRoutes,
  ...fixedSubscriptionRoutes,
  ...frameworkRoutes,
  ...inboxRoutes,
  ...invoicesRoutes,
  ...loginRoutes,
  ...orderFlowRoutes,
  ...personalOverviewRoutes,
  ...securityRoutes,
  ...settingsRoutes,
  ...shopRoutes,
  ...subscriptionsRoutes,
  ...usageRoutes,
  ...voiceMailRoutes,
};

export type Routes = typeof routes;
export type RouteName = keyof Routes;

const records: Record<string, RouteRecord | undefined> = routes;

export const routeNames = Object.keys(routes) as RouteName[];
export const isRouteName = (name: string): name is RouteName => Object.hasOwn(routes, name);
/** The facts of a route, also for names that may be unknown. */
export const recordOf = (name: string): RouteRecord | undefined =>
  isRouteName(name) ? records[name] : undefined;
