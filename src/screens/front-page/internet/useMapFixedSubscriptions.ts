import { useFindSubscriptionOrders, useGetMySubscriptions } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/internet-and-tv/model/useGetFixedSubscriptionsV2WithFix';
import { attempt } from '@/screens/shared/reading/attempt';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { mapPreorders, mergeInternetSubscriptions } from './mapInternetSubscriptions';

/** Internet subscriptions and ordered fibre lines. Subscriptions show even if the orders can't be read. */
export function useMapFixedSubscriptions({ isEnabled }: { isEnabled: boolean }) {
  const consumer = useGetMySubscriptions({ query: { enabled: isEnabled } });
  const fixed = useGetFixedSubscriptionsV2WithFix(isEnabled);
  const orders = useFindSubscriptionOrders({ query: { enabled: isEnabled } });
  const [primary] = usePreference('onboardingValues');
  const refetch = () => Promise.allSettled([consumer, fixed, orders].map(refetchOnce));
  const failures = [consumer, fixed].map(failureWithoutData);
  // The first failed attempt counts, so that the rest of the page doesn't wait for the retries.
  const ordersFailure = orders.failureReason ?? orders.error;
  // A disabled query still returns what another part of the app has read.
  if (!isEnabled)
    return { subscriptions: [], preorders: [], isPending: false, error: null, answers: [], refetch };

  const { data: subscriptions = [], error } = attempt(() =>
    mergeInternetSubscriptions(fixed.data?.subscriptions, consumer.data, primary?.primaryFixedAddress),
  );
  // Without the orders, a customer who has no subscription yet would seem to have no internet.
  const needsOrders = !subscriptions.length && !orders.data;
  return {
    subscriptions,
    preorders: mapPreorders(orders.data),
    isPending: consumer.isPending || fixed.isPending || (orders.isPending && !ordersFailure),
    error: [...failures, needsOrders && ordersFailure].find(Boolean) ?? error,
    answers: [consumer, fixed, orders],
    refetch,
  };
}
