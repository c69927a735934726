import type { ServiceName } from '@/screens/shared/renewReads';
import { subscriptionServices } from '@/screens/subscriptions/model/subscriptionServices';

/** Whatever tells of a subscription's extras and of what they add to it. */
export const addOnServices: readonly ServiceName[] = [
  ...subscriptionServices,
  'contacts',
  'employee-payment',
  'mobile-usage',
  'radiroduz-api',
  'voice-mail-configuration',
  'ysmer',
];
