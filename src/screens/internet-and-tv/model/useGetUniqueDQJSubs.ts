import { useGetMySubscriptions } from '@/api-client';
import type { FixedConsumerSubscription } from '@/api-client/services/fixed-consumer/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { attempt } from '@/screens/shared/reading/attempt';
import { useGetFixedSubscriptionsV2WithFix } from './useGetFixedSubscriptionsV2WithFix';

/** Internet that only the newer platform knows. */
export function getUniqueDQJSubs(
  consumerSubscriptions: readonly FixedConsumerSubscription[] = [],
  fixedSubscriptions: readonly FixedSubscription[] = [],
): FixedConsumerSubscription[] {
  const known = new Set(fixedSubscriptions.map(({ id }) => id.split('_', 1)[0]));
  return consumerSubscriptions.filter(
    ({ subscriptionIdentifier, subscriptionProduct }) =>
      !known.has(String(subscriptionIdentifier.value)) &&
      ['FIBER', 'FIXED_WIRELESS_ACCESS'].includes(subscriptionProduct.accessType),
  );
}

export function useGetUniqueDQJSubs(enabled = true) {
  const consumer = useGetMySubscriptions({ query: { enabled } });
  const fixed = useGetFixedSubscriptionsV2WithFix(enabled);
  const { data = [], error } = attempt(() => getUniqueDQJSubs(consumer.data, fixed.data?.subscriptions));
  return {
    data,
    isLoading: consumer.isLoading || fixed.isLoading,
    error: consumer.error ?? error,
    refetch: async () => {
      await fixed.refetch();
      await consumer.refetch();
    },
  };
}
