import { type QueryKey, type UseQueryResult, useQueries } from '@tanstack/react-query';
import {
  getDataCircle,
  getGetDataCircleQueryKey,
  getGetMobileSubscriptionUserQueryKey,
  getGetPrepaidBalanceQueryKey,
  getGetTrafficCountersWithBothUsageAndCostQueryKey,
  getMobileSubscriptionUser,
  getPrepaidBalance,
  getTrafficCountersWithBothUsageAndCost,
} from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { attempt } from '@/screens/shared/attempt';
import { refetchOnce } from '@/screens/shared/queryState';
import type { SubscriptionFacts } from './createSubscriptionCard';
import { makeUsageSummary } from './makeUsageSummary';

type Read<Data> = (endUserId: string, signal: AbortSignal, subscription: MobileSubscription) => Promise<Data>;

/** A query that is paused because the phone is offline doesn't count as loading. */
const combine = <Data>(results: UseQueryResult<Data>[]) => ({
  data: results.flatMap(({ data }) => data ?? []),
  isLoading: results.some(({ isPending, isPaused }) => isPending && !isPaused),
  refetch: () => Promise.all(results.map(refetchOnce)),
});

/** One query for each subscription. Its key extends the operation's own, since the cached data have another shape. */
const useForEach = <Data extends { subscription: string }>(
  subscriptions: MobileSubscription[],
  getKey: (endUserId: string) => QueryKey,
  read: Read<Data>,
) =>
  useQueries({
    queries: subscriptions.map((subscription) => {
      const endUserId = getPrefixForMsisdn(subscription.msisdn);
      return {
        queryKey: [...getKey(endUserId), 'withNumber'],
        queryFn: ({ signal }: { signal: AbortSignal }) => read(endUserId, signal, subscription),
      };
    }),
    combine: combine<Data>,
  });

const readActionInfos = async (endUserId: string, signal: AbortSignal, { msisdn }: MobileSubscription) => ({
  subscription: msisdn,
  actionInfo: (await getDataCircle(endUserId, undefined, undefined, signal)).dataUsages ?? [],
});
const readUsage = async (endUserId: string, signal: AbortSignal, { msisdn }: MobileSubscription) => ({
  subscription: msisdn,
  counters: await getTrafficCountersWithBothUsageAndCost(endUserId, undefined, signal),
});
const readBalance = async (endUserId: string, signal: AbortSignal, { msisdn }: MobileSubscription) => ({
  subscription: msisdn,
  prepaidBalance: await getPrepaidBalance(endUserId, undefined, signal),
});
/** Only the name: the result is saved on the device, so that the cards show at once at the next start. */
async function readUser(endUserId: string, signal: AbortSignal, { msisdn }: MobileSubscription) {
  const { firstName, lastName } = await getMobileSubscriptionUser(endUserId, undefined, signal);
  return { subscription: msisdn, user: { firstName, lastName } };
}

/** What the cards tell of each subscription beside what the list of subscriptions holds. */
export function useSubscriptionFacts(
  subscriptions: MobileSubscription[] = [],
  withUsers: boolean,
): { factsOf: (msisdn: string) => SubscriptionFacts; isLoading: boolean; refetch: () => Promise<unknown> } {
  const numbered = subscriptions.filter(({ msisdn }) => msisdn);
  const prepaid = numbered.filter(({ isPrepaid }) => isPrepaid);
  const actionInfos = useForEach(numbered, getGetDataCircleQueryKey, readActionInfos);
  const usages = useForEach(numbered, getGetTrafficCountersWithBothUsageAndCostQueryKey, readUsage);
  const balances = useForEach(prepaid, getGetPrepaidBalanceQueryKey, readBalance);
  const users = useForEach(withUsers ? numbered : [], getGetMobileSubscriptionUserQueryKey, readUser);
  const all = [actionInfos, usages, balances, users];
  const isLoading = all.some((queries) => queries.isLoading);
  return {
    factsOf: (msisdn) => {
      const isOfNumber = ({ subscription }: { subscription: string }) => subscription === msisdn;
      const subscription = numbered.find((entry) => entry.msisdn === msisdn);
      const counters = usages.data.find(isOfNumber)?.counters;
      return {
        isLoading,
        actionInfos: actionInfos.data.find(isOfNumber)?.actionInfo,
        // Summed up here, not when they are read: the plan may have changed since.
        usage: subscription && counters && attempt(() => makeUsageSummary(subscription, counters)).data,
        prepaidBalance: balances.data.find(isOfNumber)?.prepaidBalance,
        user: users.data.find(isOfNumber)?.user,
      };
    },
    isLoading,
    refetch: () => Promise.all(all.map(({ refetch }) => refetch())),
  };
}
