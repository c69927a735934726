import type { CartItemFields } from './shoppingCart';
import { useInitialSimType, useShoppingCartState } from './useShoppingCartState';

/** Puts the change of a subscription into the cart. `onCreated` gets that item and leads to the choice of its plan. */
export function useCreateChangeOrderToShoppingCart(onCreated: (item: CartItemFields) => void) {
  const { dispatcher } = useShoppingCartState();
  const simType = useInitialSimType();
  return (msisdn: string, userId: string, subscriptionType?: string, customerSegmentId?: number): void => {
    // Not just removed: an item may be incomplete only because one of its parts is being changed.
    dispatcher({ type: 'CLEAN_UP_CART' });
    const item = { userId, msisdn, type: 'change' as const, subscriptionType, customerSegmentId, simType };
    dispatcher({ type: 'ADD', item });
    onCreated(item);
  };
}
