import type { ServiceName } from '@/api-client/serviceName';

/** All services whose answers depend on internet and TV subscriptions at home, or on orders for them. */
export const invalidatedByFixedChange: readonly ServiceName[] = [
  'fixed-consumer',
  'fixed-order-search',
  'fixed-subscription',
  'productfeasibility',
];
