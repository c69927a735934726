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
  // Orders aren't waited for after their first failure, so it counts at once: otherwise there would seem to be none.
  const ordersFailure = subscriptions.length || orders.data ? null : orders.failureReason;
  const failed = [failureWithoutData(consumer), failureWithoutData(fixed), ordersFailure];
  return {
    subscriptions,
    preorders: isEnabled ? mapPreorders(orders.data) : [],
    isPending: isEnabled && (consumer.isPending || fixed.isPending || isAwaited(orders)),
    error: isEnabled ? (failed.find(Boolean) ?? error) : null,
    refetch: () => Promise.allSettled([consumer, fixed, orders].map(refetchOnce)),
  };
}
