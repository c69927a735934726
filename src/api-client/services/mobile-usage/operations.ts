import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getTrafficCounters, getGetTrafficCountersQueryKey, getGetTrafficCountersQueryOptions, useGetTrafficCounters } =
  read()('getTrafficCounters', '/mobile-usage/v2/{endUserId}/counters');
export const { getOutdatedTrafficCounters, getGetOutdatedTrafficCountersQueryKey, getGetOutdatedTrafficCountersQueryOptions, useGetOutdatedTrafficCounters } =
  read()('getOutdatedTrafficCounters', '/mobile-usage/v2/{endUserId}/counters/data/outdated');
export const { getTrafficCountersType, getGetTrafficCountersTypeQueryKey, getGetTrafficCountersTypeQueryOptions, useGetTrafficCountersType } =
  read()('getTrafficCountersType', '/mobile-usage/v2/{endUserId}/counters/{type}');
export const { getPrepaidBalance, getGetPrepaidBalanceQueryKey, getGetPrepaidBalanceQueryOptions, useGetPrepaidBalance } =
  read<unknown>()('getPrepaidBalance', '/mobile-usage/v2/{endUserId}/prepaid');
export const { topupPrepaidSubscription, getTopupPrepaidSubscriptionMutationOptions, useTopupPrepaidSubscription } =
  write()('POST', 'topupPrepaidSubscription', '/mobile-usage/v2/{endUserId}/prepaid', 'raw');
export const { getPrepaidHistory, getGetPrepaidHistoryQueryKey, getGetPrepaidHistoryQueryOptions, useGetPrepaidHistory } =
  read<unknown>()('getPrepaidHistory', '/mobile-usage/v2/{endUserId}/prepaid/history');
export const { getThrottlingInformation, getGetThrottlingInformationQueryKey, getGetThrottlingInformationQueryOptions, useGetThrottlingInformation } =
  read()('getThrottlingInformation', '/mobile-usage/v2/{endUserId}/throttlinginformation');
export const { getUnbilledUsageSummary, getGetUnbilledUsageSummaryQueryKey, getGetUnbilledUsageSummaryQueryOptions, useGetUnbilledUsageSummary } =
  read()('getUnbilledUsageSummary', '/mobile-usage/v2/{endUserId}/unbilled?payer');
export const { getUnbilledEvents, getGetUnbilledEventsQueryKey, getGetUnbilledEventsQueryOptions, useGetUnbilledEvents } =
  read<unknown>()('getUnbilledEvents', '/mobile-usage/v2/{endUserId}/unbilled/events?payer&headerId&text&startRow&endRow');
export const { getUnbilledUsagePrSimCard, getGetUnbilledUsagePrSimCardQueryKey, getGetUnbilledUsagePrSimCardQueryOptions, useGetUnbilledUsagePrSimCard } =
  read<unknown>()('getUnbilledUsagePrSimCard', '/mobile-usage/v2/{endUserId}/unbilled/simusage');
export const { getUnbilledUsage, getGetUnbilledUsageQueryKey, getGetUnbilledUsageQueryOptions, useGetUnbilledUsage } =
  read<unknown>()('getUnbilledUsage', '/mobile-usage/v2/{endUserId}/unbilled/{trafficType}?splitRoaming&payer');
export const { getUnbilledUsageSummaryMonthly, getGetUnbilledUsageSummaryMonthlyQueryKey, getGetUnbilledUsageSummaryMonthlyQueryOptions, useGetUnbilledUsageSummaryMonthly } =
  read<unknown>()('getUnbilledUsageSummaryMonthly', '/mobile-usage/v2/{endUserId}/unbilledmonthly?payer');
export const { getTrafficCountersWithBothUsageAndCost, getGetTrafficCountersWithBothUsageAndCostQueryKey, getGetTrafficCountersWithBothUsageAndCostQueryOptions, useGetTrafficCountersWithBothUsageAndCost } =
  read<unknown>()('getTrafficCountersWithBothUsageAndCost', '/mobile-usage/v2/{endUserId}/usage');
export const { getAccumulatedCounters, getGetAccumulatedCountersQueryKey, getGetAccumulatedCountersQueryOptions, useGetAccumulatedCounters } =
  read()('getAccumulatedCounters', '/mobile-usage/v2/{endUserId}/usage/accumulated');
export const { getDataCircle, getGetDataCircleQueryKey, getGetDataCircleQueryOptions, useGetDataCircle } =
  read<unknown>()('getDataCircle', '/mobile-usage/v2/{endUserId}/usage/datacircle?language');
