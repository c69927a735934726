import type { ServiceName } from '@/screens/shared/renewReads';

/** Whatever tells of internet and TV at home, and of what is on order there. */
export const fixedServices: readonly ServiceName[] = [
  'fixed-consumer',
  'fixed-order-search',
  'fixed-subscription',
  'productfeasibility',
];
