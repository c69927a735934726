import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { RecommendedProductsResult } from '../types';

/** The products recommended to each number. */
export const useCreateSpeciallyRecommendedProducts = (
  _subscriptions: Pick<MobileSubscription, 'msisdn'>[] | undefined,
): {
  recommendedProducts: RecommendedProductsResult['products'];
  onDismissProduct: RecommendedProductsResult['onDismissProduct'];
  isLoading: boolean;
} => ({ recommendedProducts: [], onDismissProduct: () => {}, isLoading: false });
