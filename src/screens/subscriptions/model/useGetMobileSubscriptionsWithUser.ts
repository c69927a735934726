import { getGetMobileSubscriptionUserQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { Person } from '@/api-client/shared-types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { useNumberedSubscriptions } from './useNumberedSubscriptions';

export type MobileSubscriptionWithUser = MobileSubscription & { user: Person };
export type SubscriptionFilter = 'hasDataPackages' | 'hasInvoiceControl';

const filters: Record<SubscriptionFilter, (subscription: MobileSubscription) => boolean> = {
  hasDataPackages: ({ isPrepaid }) => isPrepaid === false,
  hasInvoiceControl: ({ invoiceControlVersion }) => invoiceControlVersion === 2,
};

/** The customer's numbers, each with who uses it. Leaves out numbers whose user can't be read, and tells the error. */
export function useGetMobileSubscriptionsWithUser(filter?: SubscriptionFilter) {
  const list = useNumberedSubscriptions();
  const { data: subscriptions, error, isPending, refetch } = list;
  const listed = (filter ? subscriptions?.filter(filters[filter]) : subscriptions) ?? [];
  const users = useReads(
    listed.map(({ msisdn }) =>
      getGetMobileSubscriptionUserQueryOptions(getPrefixForMsisdn(msisdn), {
        query: { retry: false },
      }),
    ),
  );
  const isWaiting = isPending || users.some((user) => user.isPending);
  return {
    data:
      isWaiting || !subscriptions?.length
        ? undefined
        : listed.flatMap((subscription, index): MobileSubscriptionWithUser[] => {
            const user = users[index]?.data;
            return user ? [{ ...subscription, user }] : [];
          }),
    isPending: isWaiting,
    error: error ?? users.map(failureWithoutData).find(Boolean),
    answers: [list, ...users],
    refetch: () => Promise.all([refetch(), ...users.map(refetchOnce)]),
  };
}
