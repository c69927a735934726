import { useEffect, useState } from 'react';
import { getMobileSubscriptionUser, useGetMobileSubscriptions } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { Person } from '@/api-client/shared-types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';

export type MobileSubscriptionWithUser = MobileSubscription & { user: Person };
export type SubscriptionFilter = 'hasDataPackages' | 'hasInvoiceControl';

const filters: Record<SubscriptionFilter, (subscription: MobileSubscription) => boolean> = {
  hasDataPackages: ({ isPrepaid }) => isPrepaid === false,
  hasInvoiceControl: ({ invoiceControlVersion }) => invoiceControlVersion === 2,
};

/** Leaves out subscriptions whose user can't be read, and returns the error. */
async function addUsers(subscriptions: readonly MobileSubscription[]) {
  const answers = await Promise.allSettled(
    subscriptions.map(
      async (subscription): Promise<MobileSubscriptionWithUser> => ({
        ...subscription,
        user: await getMobileSubscriptionUser(getPrefixForMsisdn(subscription.msisdn)),
      }),
    ),
  );
  const data = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
  const failure = answers.find((answer) => answer.status === 'rejected');
  return { data, error: failure?.reason as Error | undefined };
}

/** The customer's numbers, each with who uses it. The users are read once, and again by `refetch` only. */
export function useGetMobileSubscriptionsWithUser(filter?: SubscriptionFilter) {
  const { data: subscriptions, error, isPending, refetch } = useGetMobileSubscriptions();
  const [needsUsers, setNeedsUsers] = useState(true);
  const [joined, setJoined] = useState<Partial<Awaited<ReturnType<typeof addUsers>>>>({});
  const hasSubscriptions = !!subscriptions?.length;

  useEffect(() => {
    if (!needsUsers || !subscriptions?.length) return undefined;
    let isLatest = true;
    void addUsers(filter ? subscriptions.filter(filters[filter]) : subscriptions).then((result) => {
      if (!isLatest) return;
      setJoined(result);
      setNeedsUsers(false);
    });
    return () => {
      isLatest = false;
    };
  }, [needsUsers, subscriptions, filter]);

  return {
    data: hasSubscriptions ? joined.data : undefined,
    isPending: isPending || (hasSubscriptions && needsUsers),
    error: error ?? joined.error,
    refetch: async () => {
      await refetch();
      setNeedsUsers(true);
    },
  };
}
