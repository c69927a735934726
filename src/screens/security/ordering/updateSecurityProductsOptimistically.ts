import type { QueryClient } from '@tanstack/react-query';
import { getGetConsumerProductsQueryKey, getGetSubscribedSubscriptionsQueryKey } from '@/api-client';
import type {
  SecurityOrderResult,
  SecuritySubscription,
} from '@/api-client/services/security-subscriptions/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { isSameId } from '@/core/isSameId';
import { isNuvelPackage } from '../model/products/nuvelProducts';

/** Removes a cancelled subscription from the customer's list. */
export const leaveOutCancelled = (client: QueryClient, cancelled: SecuritySubscription) =>
  updateOptimistically(client, getGetSubscribedSubscriptionsQueryKey(), (held) => {
    const others = held.filter(({ subscriptionId }) => !isSameId(subscriptionId, cancelled.subscriptionId));
    return others.length < held.length ? others : held;
  });

/** Lists an ordered product as on its way, in place of those that it replaces, and no longer offers it. */
export function listOrdered(
  client: QueryClient,
  { productOfferId, publicName }: { productOfferId: number; publicName: string },
  { removes = [] }: SecurityOrderResult,
): void {
  const ordered = { productOfferId, subscriptionProduct: { publicName, pendingOrder: true } };
  const isReplaced = (held: SecuritySubscription) =>
    removes.some((removed) => isSameId(removed.productOfferId, held.productOfferId));
  updateOptimistically(client, getGetSubscribedSubscriptionsQueryKey(), (held) =>
    held.some((product) => product.productOfferId === productOfferId)
      ? held
      : [...held.filter((product) => !isReplaced(product)), ordered],
  );

  // A customer has one package, so the others are no longer for sale either.
  const isTaken = (id: number) =>
    id === productOfferId || (isNuvelPackage(productOfferId) && isNuvelPackage(id));
  updateOptimistically(client, getGetConsumerProductsQueryKey(), (offers) => {
    const groups = offers.offersAsUser ?? [];
    if (!groups.some(({ products }) => products?.some((offer) => isTaken(offer.productOfferId))))
      return offers;
    const offersAsUser = groups.map((group) => ({
      ...group,
      products: group.products?.filter((offer) => !isTaken(offer.productOfferId)),
    }));
    return { ...offers, offersAsUser };
  });
}
