import { useFindSubscriptionOrders, useGetMySubscriptions } from '@/api-client';
import { usePreference } from '@/core/preferences/usePreference';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/FTVSubscriptionOverview/model/useGetFixedSubscriptionsV2WithFix';
import { attempt } from '@/screens/shared/attempt';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/queryState';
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
  // Without the orders, a customer who has no subscription yet would seem to have no internet.
  const needsOrders = !subscriptions.length && !orders.data;
  // Nobody waits while a failed read is repeated, so its failure counts at once, until the customer asks for another try.
  const ordersFailure = needsOrders ? (orders.failureReason ?? orders.error) : null;
  const isWaitingForOrders = needsOrders ? orders.isPending && !ordersFailure : isAwaited(orders);
  const failed = [failureWithoutData(consumer), failureWithoutData(fixed), ordersFailure];
  return {
    subscriptions,
    preorders: isEnabled ? mapPreorders(orders.data) : [],
    isPending: isEnabled && (consumer.isPending || fixed.isPending || isWaitingForOrders),
    error: isEnabled ? (failed.find(Boolean) ?? error) : null,
    refetch: () => Promise.allSettled([consumer, fixed, orders].map(refetchOnce)),
  };
}
