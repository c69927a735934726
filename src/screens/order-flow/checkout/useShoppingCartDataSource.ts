import { getGetCustomerByUserIdQueryOptions, getGetMobileSubscriptionQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getMsisdn, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { failureWithoutData, isAwaited } from '@/screens/shared/reading/queryState';
import type { ShoppingCartItem } from '@/screens/shop/model/shoppingCart';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';

export interface CartItemFacts {
  item: ShoppingCartItem;
  user?: CustomerRecord;
  /** The subscription to change; missing for a new one. */
  subscription?: MobileSubscription;
  isPending: boolean;
  error: unknown;
  refetch: () => Promise<unknown>;
}

/** What is in the cart, with the people who get it and the subscriptions that change. */
export function useShoppingCartDataSource(): CartItemFacts[] {
  const { cart } = useShoppingCartState();
  const items = cart.filter(({ userId }) => userId);
  const userIds = [...new Set(items.map(({ userId = '' }) => userId))];
  const users = useReads(userIds.map((userId) => getGetCustomerByUserIdQueryOptions(userId)));
  const subscriptions = useReads(
    items.map(({ msisdn = '', type }) =>
      getGetMobileSubscriptionQueryOptions(getPrefixForMsisdn(getMsisdn(msisdn)), undefined, {
        query: { enabled: type === 'change' && msisdn !== '' },
      }),
    ),
  );
  return items.flatMap((item, index) => {
    const [user, subscription] = [users[userIds.indexOf(item.userId ?? '')], subscriptions[index]];
    if (!user || !subscription) return [];
    const reads = item.type === 'change' ? [user, subscription] : [user];
    return [
      {
        item,
        user: user.data,
        subscription: subscription.data,
        isPending: reads.some(isAwaited),
        error: reads.map(failureWithoutData).find(Boolean),
        refetch: () => Promise.all(reads.map(({ refetch }): Promise<unknown> => refetch())),
      },
    ];
  });
}
