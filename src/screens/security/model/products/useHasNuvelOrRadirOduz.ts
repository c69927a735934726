import { useGetMobileSubscriptions, useGetSubscribedSubscriptions } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import type { VpnProduct } from '@/core/locator/VpnService';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteList } from '@/core/remote-config/remoteConfig';
import { isNuvelRecentlyOrdered } from './nuvelProducts';

/** A delivered product that includes the VPN offer. */
export const findConsumerVpn = (products: readonly SecuritySubscription[], vpnOfferId: number | undefined) =>
  products.find(
    ({ subscribedOffers, subscriptionProduct }) =>
      !subscriptionProduct.pendingOrder &&
      subscribedOffers?.some(({ productOfferId }) => productOfferId === vpnOfferId),
  );

export function findRadirOduz(subscriptions: readonly MobileSubscription[]) {
  const ids = remoteList('RadirOduzProductIds');
  return subscriptions
    .flatMap(({ childProducts }) => childProducts ?? [])
    .find(({ productId }) => productId && ids.includes(productId));
}

/** Whether the customer holds the consumer's VPN or the business network security; without a kind it reads both. */
export function useHasNuvelOrRadirOduz(kind?: VpnProduct, vpnOfferId?: number) {
  const [recentOrders] = usePreference('recentlyOrderedInventoryIds');
  const readsConsumer = kind !== 'radirOduz' && !!vpnOfferId;
  const readsBusiness = kind !== 'nuvel';
  const consumer = useGetSubscribedSubscriptions({
    query: {
      enabled: readsConsumer,
      select: (products) => findConsumerVpn(products, vpnOfferId),
    },
  });
  const business = useGetMobileSubscriptions({
    query: { enabled: readsBusiness, select: findRadirOduz },
  });
  return {
    hasConsumerNuvel: !!consumer.data,
    hasRadirOduz: !!business.data,
    /** Also true when one of the lists isn't read. */
    isLoading: consumer.isPending || business.isPending,
    answers: [consumer, business],
    nuvelIsOrdered: isNuvelRecentlyOrdered(recentOrders),
    refetch: () => Promise.all([readsConsumer && consumer.refetch(), readsBusiness && business.refetch()]),
  };
}
