import { useFindSubscriptionOrders, useGetMySubscriptions } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/FTVSubscriptionOverview/model/useGetFixedSubscriptionsV2WithFix';
import { attempt } from '@/screens/shared/attempt';
import { failureWithoutData, refetchOnce } from '@/screens/shared/queryState';
import { mapPreorders, mergeInternetSubscriptions } from './mapInternetSubscriptions';

/** Internet subscriptions and ordered fibre lines. Subscriptions show even if the orders can't be read. */
export function useMapFixedSubscriptions({ isEnabled }: { isEnabled: boolean }) {
  const consumer = useGetMySubscriptions({ query: { enabled: isEnabled } });
  const fixed = useGetFixedSubscriptionsV2WithFix(isEnabled);
  const orders = useFindSubscriptionOrders({ query: { enabled: isEnabled } });
  const [primary] = usePreference('onboardingValues');
  const { data: subscriptions = [], error } = attempt(() =>
    isEnabled
      ? mergeInternetSubscriptions(fixed.data?.subscriptions, consumer.data, primary?.primaryFixedAddress)
      : [],
  );
  // Counts at once, although the read is repeated: the rest of the page doesn't wait for that.
  const ordersFailure = orders.failureReason ?? orders.error;
  // Without the orders, a customer who has no subscription yet would seem to have no internet.
  const needsOrders = !subscriptions.length && !orders.data;
  const failed = [failureWithoutData(consumer), failureWithoutData(fixed), needsOrders && ordersFailure];
  return {
    subscriptions,
    preorders: isEnabled ? mapPreorders(orders.data) : [],
    isPending: isEnabled && (consumer.isPending || fixed.isPending || (orders.isPending && !ordersFailure)),
    error: isEnabled ? (failed.find(Boolean) ?? error) : null,
    answers: isEnabled ? [consumer, fixed, orders] : [],
    refetch: () => Promise.allSettled([consumer, fixed, orders].map(refetchOnce)),
  };
}
