/*
 * Declares the calls for a mobile subscription's counters, prepaid balance and unbilled traffic,
 * and exports for each the plain function along with its query or mutation helpers. The path text
 * carries the inputs: names in braces are path parameters and names after `?` are query
 * parameters. Type arguments go in a first, separate call, because TypeScript can't take some of
 * them explicitly and infer the rest from the literals in the same call. The typed reads pass
 * "list" where the answer is an array and "record" where it is an object. Unbilled traffic goes
 * from summary to detail: a record's `headerId` and `text` are what the events query asks for.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type {
  DataCircle,
  PrepaidBalance,
  PrepaidRecharge,
  UnbilledEvent,
  UnbilledEventsQuery,
  UnbilledUsage,
  UnbilledUsageQuery,
  UsageBySimCard,
  UsageCounter,
} from './types';

export const { getTrafficCounters, getGetTrafficCountersQueryKey, getGetTrafficCountersQueryOptions, useGetTrafficCounters } =
  read()('getTrafficCounters', '/mobile-usage/v2/{endUserId}/counters');
export const { getOutdatedTrafficCounters, getGetOutdatedTrafficCountersQueryKey, getGetOutdatedTrafficCountersQueryOptions, useGetOutdatedTrafficCounters } =
  read()('getOutdatedTrafficCounters', '/mobile-usage/v2/{endUserId}/counters/data/outdated');
/**
 * `{type}` is one path segment, so this can't stand in for the outdated counters above, whose path
 * has two segments after `counters`.
 */
export const { getTrafficCountersType, getGetTrafficCountersTypeQueryKey, getGetTrafficCountersTypeQueryOptions, useGetTrafficCountersType } =
  read()('getTrafficCountersType', '/mobile-usage/v2/{endUserId}/counters/{type}');
export const { getPrepaidBalance, getGetPrepaidBalanceQueryKey, getGetPrepaidBalanceQueryOptions, useGetPrepaidBalance } =
  read<PrepaidBalance>()('getPrepaidBalance', '/mobile-usage/v2/{endUserId}/prepaid', 'record');
/**
 * The body kind is "raw" here, not the "json" that the configuration updates use, so the two kinds
 * of call are not interchangeable.
 */
export const { topupPrepaidSubscription, getTopupPrepaidSubscriptionMutationOptions, useTopupPrepaidSubscription } =
  write()('POST', 'topupPrepaidSubscription', '/mobile-usage/v2/{endUserId}/prepaid', 'raw');
export const { getPrepaidHistory, getGetPrepaidHistoryQueryKey, getGetPrepaidHistoryQueryOptions, useGetPrepaidHistory } =
  read<PrepaidRecharge[]>()('getPrepaidHistory', '/mobile-usage/v2/{endUserId}/prepaid/history', 'list');
export const { getThrottlingInformation, getGetThrottlingInformationQueryKey, getGetThrottlingInformationQueryOptions, useGetThrottlingInformation } =
  read()('getThrottlingInformation', '/mobile-usage/v2/{endUserId}/throttlinginformation');
export const { getUnbilledUsageSummary, getGetUnbilledUsageSummaryQueryKey, getGetUnbilledUsageSummaryQueryOptions, useGetUnbilledUsageSummary } =
  read()('getUnbilledUsageSummary', '/mobile-usage/v2/{endUserId}/unbilled?payer');
/**
 * `headerId`, `text` and both row limits are required, while `payer` may be left out. Rows travel
 * as text: the first row is "0", not the number 0. A record without `headerId` or `text` can't be
 * used for this query until the caller has dealt with the gap.
 */
export const { getUnbilledEvents, getGetUnbilledEventsQueryKey, getGetUnbilledEventsQueryOptions, useGetUnbilledEvents } =
  read<UnbilledEvent[], UnbilledEventsQuery>()('getUnbilledEvents', '/mobile-usage/v2/{endUserId}/unbilled/events?payer&headerId&text&startRow&endRow', 'list', 'private');
export const { getUnbilledUsagePrSimCard, getGetUnbilledUsagePrSimCardQueryKey, getGetUnbilledUsagePrSimCardQueryOptions, useGetUnbilledUsagePrSimCard } =
  read<UsageBySimCard>()('getUnbilledUsagePrSimCard', '/mobile-usage/v2/{endUserId}/unbilled/simusage', 'record');
/**
 * `{trafficType}` stands where other operations have a fixed word. The value "events" would give
 * the path of `getUnbilledEvents`, and "simusage" that of `getUnbilledUsagePrSimCard`, whose
 * answers have other types.
 */
export const { getUnbilledUsage, getGetUnbilledUsageQueryKey, getGetUnbilledUsageQueryOptions, useGetUnbilledUsage } =
  read<UnbilledUsage, UnbilledUsageQuery>()('getUnbilledUsage', '/mobile-usage/v2/{endUserId}/unbilled/{trafficType}?splitRoaming&payer', 'record');
/**
 * Shares the answer type `UnbilledUsage` with the read by traffic type, but its path has no
 * `splitRoaming`, so that choice can't be named here.
 */
export const { getUnbilledUsageSummaryMonthly, getGetUnbilledUsageSummaryMonthlyQueryKey, getGetUnbilledUsageSummaryMonthlyQueryOptions, useGetUnbilledUsageSummaryMonthly } =
  read<UnbilledUsage>()('getUnbilledUsageSummaryMonthly', '/mobile-usage/v2/{endUserId}/unbilledmonthly?payer', 'record');
export const { getTrafficCountersWithBothUsageAndCost, getGetTrafficCountersWithBothUsageAndCostQueryKey, getGetTrafficCountersWithBothUsageAndCostQueryOptions, useGetTrafficCountersWithBothUsageAndCost } =
  read<UsageCounter[]>()('getTrafficCountersWithBothUsageAndCost', '/mobile-usage/v2/{endUserId}/usage', 'list');
export const { getAccumulatedCounters, getGetAccumulatedCountersQueryKey, getGetAccumulatedCountersQueryOptions, useGetAccumulatedCounters } =
  read()('getAccumulatedCounters', '/mobile-usage/v2/{endUserId}/usage/accumulated');
/**
 * `lists` names the field of the answer that holds an array. The question mark in "dataUsages?"
 * matches the optional field in `DataCircle`; keep the two in step when the type changes.
 */
export const { getDataCircle, getGetDataCircleQueryKey, getGetDataCircleQueryOptions, useGetDataCircle } =
  read<DataCircle>()('getDataCircle', '/mobile-usage/v2/{endUserId}/usage/datacircle?language', 'record', { lists: ['dataUsages?'] });
