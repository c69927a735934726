import type { ServiceName } from '@/api-client/serviceName';

/** Whatever tells of a subscription's SIM cards, users, numbers and extras. */
export const invalidatedBySubscriptionChange: readonly ServiceName[] = [
  'esim',
  'handsets',
  'mobile-product',
  'mobile-self-service',
  'mobile-subscription',
  'mobile-traffic-configuration',
];
