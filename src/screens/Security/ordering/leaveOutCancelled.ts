import type { QueryClient } from '@tanstack/react-query';
import { getGetSubscribedSubscriptionsQueryKey } from '@/api-client';
import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { isSameId } from '@/core/isSameId';
import { holdChange } from '@/screens/shared/holdChange';

/** Removes a cancelled subscription from the customer's list. */
export const leaveOutCancelled = (client: QueryClient, cancelled: SecuritySubscription) =>
  holdChange<SecuritySubscription[]>(client, getGetSubscribedSubscriptionsQueryKey(), (subscriptions) => {
    const others = subscriptions.filter(
      ({ subscriptionId }) => !isSameId(subscriptionId, cancelled.subscriptionId),
    );
    return others.length < subscriptions.length ? others : subscriptions;
  });
