import { addOnServicesRoutes } from '@/screens/add-on-services/routes';
import { developerRoutes } from '@/screens/developer/routes';
import { deviceProgrammesRoutes } from '@/screens/device-programmes/routes';
import { devicesAndInsuranceRoutes } from '@/screens/devices-and-insurance/routes';
import { frontPageRoutes } from '@/screens/front-page/routes';
import { inboxRoutes } from '@/screens/inbox/routes';
import { internetAndTvRoutes } from '@/screens/internet-and-tv/routes';
import { internetSpeedRoutes } from '@/screens/internet-speed/routes';
import { invoicesRoutes } from '@/screens/invoices/routes';
import { loginRoutes } from '@/screens/login/routes';
import { orderFlowRoutes } from '@/screens/order-flow/routes';
import { paymentsRoutes } from '@/screens/payments/routes';
import { securityRoutes } from '@/screens/security/routes';
import { settingsRoutes } from '@/screens/settings/routes';
import { shopRoutes } from '@/screens/shop/routes';
import { subscriptionsRoutes } from '@/screens/subscriptions/routes';
import { usageRoutes } from '@/screens/usage/routes';
import { voiceMailRoutes } from '@/screens/voicemail/routes';

/** The routes of all screen groups. */
export const screenRoutes = {
  ...addOnServicesRoutes,
  ...internetSpeedRoutes,
  ...developerRoutes,
  ...deviceProgrammesRoutes,
  ...devicesAndInsuranceRoutes,
  ...internetAndTvRoutes,
  ...inboxRoutes,
  ...invoicesRoutes,
  ...loginRoutes,
  ...orderFlowRoutes,
  ...paymentsRoutes,
  ...frontPageRoutes,
  ...securityRoutes,
  ...settingsRoutes,
  ...shopRoutes,
  ...subscriptionsRoutes,
  ...usageRoutes,
  ...voiceMailRoutes,
};
