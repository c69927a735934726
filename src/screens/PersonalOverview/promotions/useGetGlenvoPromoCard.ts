import type { RouteParams } from '@/framework/navigation/types';
import type { PromoCardResult, SubscriptionInView } from '../types';

/** The promotion of the security subscription. */
export const useGetGlenvoPromoCard = (
  _subscription: SubscriptionInView | undefined,
  _openPromoScreen: (params: RouteParams<'GlenvoPromoScreen'>) => void,
): PromoCardResult => ({ card: { type: 'none' }, isPending: false });
