import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { getGetRoamingStatusQueryKey, getRoamingStatus } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { usePreference } from '@/core/preferences/usePreference';
import { isAwaited, refetchOnce } from '@/screens/shared/reading/queryState';
import { getPreferenceKeyToHideAbroadCard } from '../dismissals';
import type { RoamingAbroadResult } from '../types';
import { makeRoamingAbroadInfo, type RoamingEntry, withoutOutdatedDismissals } from './roamingDismissals';

const combine = (queries: UseQueryResult<RoamingEntry>[]) => ({
  entries: queries.flatMap(({ data }) => data ?? []),
  /** Without saved answers that are being refreshed: they may name a country that the number has left. */
  currentEntries: queries.flatMap(({ data, isFetching }) => (data && !isFetching ? data : [])),
  isLoading: queries.some(isAwaited),
  refetch: () => Promise.all(queries.map(refetchOnce)),
});

/** Which numbers of the customer are abroad. */
export function useGetRoamingAbroadInfoResult(
  subscriptions: Pick<MobileSubscription, 'msisdn'>[] = [],
): RoamingAbroadResult {
  const [times, setTimes] = usePreference('cardExpiryTimes', true);
  const { entries, currentEntries, isLoading, refetch } = combine(
    useReads(
      subscriptions.map(({ msisdn }) => {
        const endUserId = getPrefixForMsisdn(msisdn);
        return {
          // Extends the operation's own key, since the cached data have another shape.
          queryKey: [...getGetRoamingStatusQueryKey(endUserId), 'entry'],
          queryFn: async ({ signal }: { signal: AbortSignal }): Promise<RoamingEntry> => ({
            msisdn,
            roamingStatus: await getRoamingStatus(endUserId, undefined, undefined, signal),
          }),
        };
      }),
    ),
  );

  const hasOutdatedDismissals = withoutOutdatedDismissals(times, currentEntries) !== times;
  const dropOutdatedDismissals = useEffectEvent(() =>
    setTimes((latest) => withoutOutdatedDismissals(latest, currentEntries)),
  );
  useEffect(() => {
    if (hasOutdatedDismissals) dropOutdatedDismissals();
  }, [hasOutdatedDismissals]);

  return {
    roamingAbroadInfo: makeRoamingAbroadInfo(entries, times),
    onDismissCard: (countryIso, msisdn) =>
      setTimes((latest) => ({ ...latest, [getPreferenceKeyToHideAbroadCard(countryIso, msisdn)]: 0 })),
    isLoading,
    refetch,
  };
}
