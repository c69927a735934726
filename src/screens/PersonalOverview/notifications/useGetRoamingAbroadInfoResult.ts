import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { RoamingAbroadResult } from '../types';

/** Which numbers of the customer are abroad. */
export const useGetRoamingAbroadInfoResult = (
  _subscriptions: Pick<MobileSubscription, 'msisdn'>[] | undefined,
): RoamingAbroadResult => ({
  roamingAbroadInfo: [],
  onDismissCard: () => {},
  isLoading: false,
  refetch: async () => {},
});
