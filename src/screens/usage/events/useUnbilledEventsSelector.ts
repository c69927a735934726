import { getGetUnbilledEventsQueryOptions, useGetUnbilledUsage } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import type { RouteParams } from '@/framework/navigation/types';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { failureWithoutData, refetchOnce } from '@/screens/shared/reading/queryState';
import { findCurrentRecords } from '../model/costs/calculateTelephonyAndCost';

type EventsParams = RouteParams<'UsageEventsScreen'>;

/** This month's single calls, messages or connections, in no order. */
export function useUnbilledEventsSelector(
  msisdn: string,
  trafficType: Exclude<EventsParams['trafficType'], 'BANDWIDTH'>,
  areaZone: EventsParams['areaZone'],
) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const usage = useGetUnbilledUsage(endUserId, trafficType, { splitRoaming: 'true' });
  const records = findCurrentRecords(usage.data?.records ?? [], areaZone === 'ROAMING');
  const lists = useReads(
    records.map(({ payer, headerId = '', text = '', events = 0 }) =>
      getGetUnbilledEventsQueryOptions(endUserId, {
        payer,
        headerId,
        text,
        startRow: '0',
        endRow: String(events),
      }),
    ),
  );
  const reads = [usage, ...lists];
  return {
    unbilledEvents: lists.flatMap(({ data = [] }) => data),
    answers: reads,
    error: reads.map(failureWithoutData).find(Boolean),
    isLoading: reads.some(({ isPending }) => isPending),
    refetch: () => Promise.all(reads.map(refetchOnce)),
  };
}

/** Only the user of a subscription may see its events. */
export const isNotTheUser = (error: unknown) => Number(failureOf(error).errorCode) === 18;
