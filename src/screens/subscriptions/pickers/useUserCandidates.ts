import { useQueries } from '@tanstack/react-query';
import {
  getGetCustomerByUserIdQueryOptions,
  getGetUserIdsQueryOptions,
  useGetMobileSubscriptions,
} from '@/api-client';
import type { Customer } from '@/api-client/shared-types';
import { withoutDuplicates } from '@/core/arrays';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { usePreference } from '@/core/preferences/usePreference';

// A user who can't be read must not delay the others.
const query = { retry: false } as const;

/** Who may get a subscription: the users of the customer's numbers, then those whom the customer has looked up. */
export function useUserCandidates(excludedUserId?: string) {
  const subscriptions = useGetMobileSubscriptions();
  const [addedIds] = usePreference('addedUsersForSubscriptionSelection');
  const users = useQueries({
    queries: (subscriptions.data ?? []).map(({ msisdn }) =>
      getGetUserIdsQueryOptions(getPrefixForMsisdn(msisdn), undefined, { query }),
    ),
  });
  const added = useQueries({
    queries: addedIds.filter(Boolean).map((userId) => getGetCustomerByUserIdQueryOptions(userId, { query })),
  });

  const found: (Customer | undefined)[] = [
    ...users.map(({ data }) => data?.userCustomer),
    ...added.map(({ data }) => data && { ...data, userId: data.customerIds.userId ?? data.userId }),
  ];
  const known = found.filter((customer) => customer !== undefined);
  const failure = [...users, ...added].find(({ error }) => error)?.error;
  return {
    candidates: withoutDuplicates(known, ({ userId }) => userId).filter(
      ({ userId }) => userId !== excludedUserId,
    ),
    /** Doesn't wait for the added users: they are last in the list, so no card moves when they arrive. */
    isPending: subscriptions.isPending || users.some(({ isPending }) => isPending),
    error: (subscriptions.data ? undefined : subscriptions.error) ?? (known.length ? undefined : failure),
    refetch: () =>
      Promise.all([subscriptions, ...users, ...added].map(({ refetch }): Promise<unknown> => refetch())),
  };
}
