import type { UseQueryOptions } from '@tanstack/react-query';
import {
  getGetDataCircleQueryOptions,
  getGetMobileSubscriptionUserQueryKey,
  getGetPrepaidBalanceQueryOptions,
  getGetTrafficCountersWithBothUsageAndCostQueryOptions,
  getMobileSubscriptionUser,
} from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { attempt } from '@/screens/shared/reading/attempt';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { withNumber } from '@/screens/subscriptions/model/useNumberedSubscriptions';
import type { SubscriptionFacts } from './createSubscriptionCard';
import { makeUsageSummary } from './makeUsageSummary';

/** One query for each subscription. Usage and balance have the same query keys as on its own pages, so both agree. */
function useForEach<Data>(
  subscriptions: MobileSubscription[],
  getOptions: (endUserId: string) => UseQueryOptions<Data>,
) {
  const reads = useReads(subscriptions.map(({ msisdn }) => getOptions(getPrefixForMsisdn(msisdn))));
  return {
    answerFor: (msisdn: string) => reads[subscriptions.findIndex((entry) => entry.msisdn === msisdn)]?.data,
    // A read that is paused because the phone is offline doesn't count.
    isLoading: reads.some(({ isPending, isPaused }) => isPending && !isPaused),
    refetch: () => Promise.all(reads.map(refetchOnce)),
  };
}

/** Only the name: the result is saved on the device, so that the cards show at once at the next start. */
const getUserNameOptions = (endUserId: string) => ({
  queryKey: [...getGetMobileSubscriptionUserQueryKey(endUserId), 'name'],
  queryFn: async ({ signal }: { signal: AbortSignal }) => {
    const { firstName, lastName } = await getMobileSubscriptionUser(endUserId, undefined, signal);
    return { firstName, lastName };
  },
});

/** What the cards tell of each subscription beside what the list of subscriptions holds. */
export function useSubscriptionFacts(
  subscriptions: MobileSubscription[] = [],
  withUsers: boolean,
): { factsOf: (msisdn: string) => SubscriptionFacts; isLoading: boolean; refetch: () => Promise<unknown> } {
  const numbered = withNumber(subscriptions);
  const prepaid = numbered.filter(({ isPrepaid }) => isPrepaid);
  const actionInfos = useForEach(numbered, getGetDataCircleQueryOptions);
  const usages = useForEach(numbered, getGetTrafficCountersWithBothUsageAndCostQueryOptions);
  const balances = useForEach(prepaid, getGetPrepaidBalanceQueryOptions);
  const users = useForEach(withUsers ? numbered : [], getUserNameOptions);
  const all = [actionInfos, usages, balances, users];
  const isLoading = all.some((queries) => queries.isLoading);
  return {
    factsOf: (msisdn) => {
      const subscription = numbered.find((entry) => entry.msisdn === msisdn);
      const counters = usages.answerFor(msisdn);
      return {
        isLoading,
        actionInfos: actionInfos.answerFor(msisdn)?.dataUsages,
        // Not in the query's `select`: the sum also depends on the plan, which may change.
        usage: subscription && counters && attempt(() => makeUsageSummary(subscription, counters)).data,
        prepaidBalance: balances.answerFor(msisdn),
        user: users.answerFor(msisdn),
      };
    },
    isLoading,
    refetch: () => Promise.all(all.map(({ refetch }) => refetch())),
  };
}
