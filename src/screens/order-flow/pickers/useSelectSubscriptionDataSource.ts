import { getGetUserIdsQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getCustomerDisplayName } from '@/core/format/names';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { useNumberedSubscriptions } from '@/screens/subscriptions/model/useNumberedSubscriptions';

export interface SelectableSubscription {
  msisdn: string;
  userId: string;
  customerName: string;
  subscriptionName: string;
  /** The present plan. */
  subscriptionProductId: number;
  quarantineInfo: MobileSubscription['quarantineInfo'];
  isChangeable: boolean;
}

const isChangeable = (subscription: MobileSubscription, newProductId: number | undefined): boolean =>
  subscription.roles.includes('OWNER') &&
  subscription.subscriptionProductId !== newProductId &&
  !subscription.quarantineInfo?.isQuarantined &&
  subscription.subscriptionType === 'VOICE';

/** The customer's subscriptions, and which of them can get the plan that is being ordered. */
export function useSelectSubscriptionDataSource(newProductId: number | undefined) {
  const subscriptions = useNumberedSubscriptions();
  const users = useReads(
    (subscriptions.data ?? []).map(({ msisdn }) =>
      getGetUserIdsQueryOptions(getPrefixForMsisdn(msisdn), undefined, { query: { retry: false } }),
    ),
  );

  const all = (subscriptions.data ?? []).flatMap((subscription, index): SelectableSubscription[] => {
    const { user, userCustomer } = users[index]?.data ?? {};
    if (!user) return [];
    return [
      {
        msisdn: subscription.msisdn,
        userId: user,
        customerName:
          getCustomerDisplayName({ ...userCustomer, middleName: undefined }) || getString('generic_unknown'),
        subscriptionName: subscription.name ?? '',
        subscriptionProductId: subscription.subscriptionProductId,
        quarantineInfo: subscription.quarantineInfo,
        isChangeable: isChangeable(subscription, newProductId),
      },
    ];
  });
  all.sort((a, b) => Number(a.msisdn) - Number(b.msisdn));
  return {
    changeable: all.filter((subscription) => subscription.isChangeable),
    others: all.filter((subscription) => !subscription.isChangeable),
    isPending: subscriptions.isPending || users.some(({ isPending }) => isPending),
    error: [subscriptions, ...users].map(failureWithoutData).find(Boolean),
    refetch: () => Promise.all([subscriptions, ...users].map(({ refetch }): Promise<unknown> => refetch())),
  };
}
