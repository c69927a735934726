import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { Failure } from '../types';

/** The numbers that are moving here from another operator, the newest order of each. */
export const useGetPendingOrdersForMobile = (): {
  data?: PendingOrder[];
  isPending: boolean;
  error: Failure;
  refetch: () => Promise<unknown>;
} => ({ data: [], isPending: false, error: null, refetch: async () => {} });
