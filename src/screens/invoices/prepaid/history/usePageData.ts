import { useGetPrepaidBalance, useGetPrepaidHistory } from '@/api-client';
import { getPrefixForMsisdn, msisdnWithPrefix } from '@/core/format/phoneNumbers';

/** The top-ups of a prepaid number, the latest first. Only a number with a balance has any. */
export function usePageData(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdnWithPrefix(msisdn));
  const balance = useGetPrepaidBalance(endUserId);
  const recharges = useGetPrepaidHistory(endUserId, { query: { enabled: balance.data !== undefined } });
  const query = balance.data ? recharges : balance;
  return {
    history: recharges.data
      ?.map(({ paidAmount, bonusAmount, timestamp }) => ({
        rechargeAmount: paidAmount,
        bonusAmount,
        rechargeDate: timestamp,
      }))
      .sort((one, other) => other.rechargeDate.getTime() - one.rechargeDate.getTime()),
    isPending: query.isPending,
    error: query.error,
    refetch: query.refetch,
  };
}
