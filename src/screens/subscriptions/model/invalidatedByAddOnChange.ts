import type { ServiceName } from '@/api-client/serviceName';
import { invalidatedBySubscriptionChange } from './invalidatedBySubscriptionChange';

/** All services whose answers depend on a subscription's extra products. */
export const invalidatedByAddOnChange: readonly ServiceName[] = [
  ...invalidatedBySubscriptionChange,
  'contacts',
  'employee-payment',
  'mobile-usage',
  'radiroduz-api',
  'voice-mail-configuration',
  'ysmer',
];
