import { useGetPrepaidBalance, useGetPrepaidHistory } from '@/api-client';
import type { PrepaidRecharge } from '@/api-client/services/mobile-usage/types';
import { getPrefixForMsisdn, msisdnWithPrefix } from '@/core/format/phoneNumbers';

const makeRows = (recharges: PrepaidRecharge[]) =>
  recharges
    .map(({ paidAmount, bonusAmount = 0, timestamp }) => ({
      rechargeAmount: paidAmount,
      bonusAmount,
      rechargeDate: timestamp,
    }))
    .sort((one, other) => other.rechargeDate.getTime() - one.rechargeDate.getTime());

/** The top-ups of a prepaid number, the latest first. Only a number with a balance has any. */
export function usePageData(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdnWithPrefix(msisdn));
  const balance = useGetPrepaidBalance(endUserId);
  const history = useGetPrepaidHistory(endUserId, {
    query: { enabled: balance.data !== undefined, select: makeRows },
  });
  return { history: history.data ?? [], answer: balance.data ? history : balance };
}
