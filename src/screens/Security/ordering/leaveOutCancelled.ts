import { hashKey, type QueryClient } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import { getGetSubscribedSubscriptionsQueryKey } from '@/api-client';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { isSameId } from '@/core/isSameId';

/**
 * Removes a cancelled subscription from the customer's list. The service may still list it for some seconds, so it is
 * also removed from the answers of the next minute.
 */
export function leaveOutCancelled(client: QueryClient, cancelled: SecuritySubscription) {
  const queryKey = getGetSubscribedSubscriptionsQueryKey();
  const isCancelled = ({ subscriptionId }: SecuritySubscription) =>
    isSameId(subscriptionId, cancelled.subscriptionId);
  const leaveOut = () => {
    const subscriptions = client.getQueryData<SecuritySubscription[]>(queryKey);
    if (!subscriptions?.some(isCancelled)) return;
    client.setQueryData(
      queryKey,
      subscriptions.filter((subscription) => !isCancelled(subscription)),
    );
  };
  leaveOut();
  // Changes the answer before it reaches the screens.
  const stop = client.getQueryCache().subscribe(({ type, query }) => {
    if (type === 'updated' && query.queryHash === hashKey(queryKey)) leaveOut();
  });
  setTimeout(stop, millisecondsInMinute);
}
