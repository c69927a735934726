import type { ServiceName } from '@/api-client/serviceName';
import { subscriptionServices } from '@/screens/subscriptions/model/subscriptionServices';

/** All services whose answers depend on a subscription's extra products. */
export const addOnServices: readonly ServiceName[] = [
  ...subscriptionServices,
  'contacts',
  'employee-payment',
  'mobile-usage',
  'radiroduz-api',
  'voice-mail-configuration',
  'ysmer',
];
