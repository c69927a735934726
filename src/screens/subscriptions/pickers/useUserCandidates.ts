import {
  getGetCustomerByUserIdQueryOptions,
  getGetUserIdsQueryOptions,
  useGetLoggedInCustomer,
  useGetUserIds,
} from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { Customer } from '@/api-client/shared-types';
import { withoutDuplicates, withoutTheUndefined } from '@/core/arrays';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { usePreference } from '@/core/preferences/usePreference';
import type { RouteParams } from '@/framework/navigation/types';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { useNumberedSubscriptions } from '../model/useNumberedSubscriptions';

// A user who can't be read must not delay the others.
const query = { retry: false } as const;

/**
 * Who may get a subscription: the logged-in customer, who may use no number yet, the users of their numbers, and those
 * whom they have looked up. For a number that is to get another user, its present one is left out.
 */
export function useUserCandidates({ excludedUserId, msisdn }: RouteParams<'UserSelectionScreen'>) {
  const self = useGetLoggedInCustomer();
  const subscriptions = useNumberedSubscriptions();
  const [addedIds] = usePreference('addedUsersForSubscriptionSelection');
  const users = useReads(
    (subscriptions.data ?? []).map(({ msisdn }) =>
      getGetUserIdsQueryOptions(getPrefixForMsisdn(msisdn), undefined, { query }),
    ),
  );
  const presentUser = useGetUserIds(msisdn && getPrefixForMsisdn(msisdn), undefined, { query });
  const excludedId = excludedUserId ?? presentUser.data?.userCustomer?.userId;
  const added = useReads(
    addedIds.filter(Boolean).map((userId) => getGetCustomerByUserIdQueryOptions(userId, { query })),
  );

  const found = withoutTheUndefined<Customer | undefined>([
    self.data,
    ...users.map(({ data }) => data?.userCustomer),
    ...added.map(({ data }) => data && { ...data, userId: data.customerIds.userId ?? data.userId }),
  ]);
  const candidates = withoutDuplicates(found, ({ userId }) => userId).filter(
    ({ userId }) => userId !== excludedId,
  );
  const answers = [self, subscriptions, ...users, ...added];
  return {
    ownUserId: self.data?.userId,
    candidates,
    answers,
    /**
     * It is still unknown whom the list leaves out. Not `isLoading`, which is false while a failed read is repeated.
     */
    isExclusionPending: !excludedUserId && !presentUser.data && presentUser.fetchStatus !== 'idle',
    /** Waits for the added users only if there is nobody else: they are last, so no card moves when they arrive. */
    isPending:
      self.isPending ||
      subscriptions.isPending ||
      presentUser.isLoading ||
      users.some(({ isPending }) => isPending) ||
      (!candidates.length && added.some(({ isPending }) => isPending)),
    /** Somebody may be missing. */
    error: failureWithoutData(subscriptions) ?? failureWithoutData(self),
    refetch: () => Promise.all(answers.map(({ refetch }): Promise<unknown> => refetch())),
  };
}
