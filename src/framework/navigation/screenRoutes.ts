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

/** The routes of all screen groups. */
export const screenRoutes = {
  ...addOnServicesRoutes,
  ...bottomSheetScreensRoutes,
  ...changeInternetSpeedRoutes,
  ...developerRoutes,
  ...deviceProgrammesRoutes,
  ...devicesAndInsuranceRoutes,
  ...fixedSubscriptionRoutes,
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
