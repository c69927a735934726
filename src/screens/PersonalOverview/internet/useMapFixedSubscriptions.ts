import { useFindSubscriptionOrders, useGetMySubscriptions } from '@/api-client';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/FTVSubscriptionOverview/model/useGetFixedSubscriptionsV2WithFix';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/queryState';
import { mapPreorders, mergeInternetSubscriptions } from './mapInternetSubscriptions';

/** Internet subscriptions and ordered fibre lines; a failed order list only leaves the latter out. */
export function useMapFixedSubscriptions({ isEnabled }: { isEnabled: boolean }) {
  const consumer = useGetMySubscriptions({ query: { enabled: isEnabled } });
  const fixed = useGetFixedSubscriptionsV2WithFix(isEnabled);
  const orders = useFindSubscriptionOrders({ query: { enabled: isEnabled } });
  return {
    subscriptions: isEnabled ? mergeInternetSubscriptions(fixed.data?.subscriptions, consumer.data) : [],
    preorders: isEnabled ? mapPreorders(orders.data) : [],
    isPending: isEnabled && (consumer.isPending || fixed.isPending || isAwaited(orders)),
    error: isEnabled ? (failureWithoutData(consumer) ?? failureWithoutData(fixed)) : null,
    refetch: () => Promise.allSettled([consumer, fixed, orders].map(refetchOnce)),
  };
}
