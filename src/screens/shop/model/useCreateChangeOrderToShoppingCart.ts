import { useInitialSimType, useShoppingCartState } from './useShoppingCartState';

/** Starts the change of a subscription; `onCreated` leads to the choice of its new plan. */
export function useCreateChangeOrderToShoppingCart(onCreated: () => void) {
  const { dispatcher } = useShoppingCartState();
  const simType = useInitialSimType();
  return (msisdn: string, userId: string, subscriptionType?: string, customerSegmentId?: number): void => {
    dispatcher({ type: 'REMOVE_BY_STATUS', status: 'incomplete' });
    const item = { userId, msisdn, type: 'change' as const, subscriptionType, customerSegmentId, simType };
    dispatcher({ type: 'ADD', item });
    onCreated();
  };
}
