import { useGetMobileSubscription, useGetUnbilledUsageSummaryMonthly } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { joinReads } from '@/screens/shared/reading/queryState';

/** This month's traffic, which hasn't been invoiced yet. */
export function useUnbilledMonthly(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const subscription = useGetMobileSubscription(endUserId);
  const usage = useGetUnbilledUsageSummaryMonthly(endUserId);
  return joinReads([subscription, usage], ({ isPrepaid }, { records = [] }) =>
    // A prepaid balance has paid for calls to special numbers already.
    isPrepaid ? records.filter(({ type }) => type !== 'OTHER') : records,
  );
}
