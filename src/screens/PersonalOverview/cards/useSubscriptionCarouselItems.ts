import type { PendingOrder } from '@/api-client/services/mobile-self-service/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { ActionDelegate, CarouselRecord, Failure, RoamingAbroadResult } from '../types';

export interface SubscriptionCarouselOptions {
  /** Missing while they load. */
  mobileSubscriptions?: MobileSubscription[];
  mobileSubscriptionsIsLoading: boolean;
  pendingOrders?: PendingOrder[];
  error?: Failure;
  actionDelegate: ActionDelegate;
  roamingAbroadResult: Pick<RoamingAbroadResult, 'roamingAbroadInfo' | 'isLoading'>;
  isFamilySubscriptions?: boolean;
  showNoMobileSubscriptionCard: boolean;
}

/** The cards of the mobile or the family segment. */
export function useSubscriptionCarouselItems(options: SubscriptionCarouselOptions): {
  cardItems: CarouselRecord[];
  isLoading: boolean;
} {
  return { cardItems: [], isLoading: options.mobileSubscriptionsIsLoading };
}
