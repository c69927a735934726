import { getPaymentByKid, useGetAllTransactionsForACustomer, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { checkAmounts } from '@/screens/shared/checkAmounts';
import { isNotFound } from '@/screens/shared/failureOf';
import { refetchOnce } from '@/screens/shared/queryState';
import { isPayable } from './getPaymentState';

const interval = 2500;

/** None where the service knows no payment. */
const readPayments = (kid: string, signal: AbortSignal): Promise<InvoicePayment[]> =>
  getPaymentByKid(kid, undefined, signal).catch((error: unknown) => {
    if (isNotFound(error)) return [];
    throw error;
  });

/** Who has paid the invoice. Of an employer's invoice only the bill itself tells that. */
export function usePayments(invoice: MobileInvoice, isFollowed: boolean) {
  const { kid = '', userIsPayer } = invoice;
  const canBePaid = isPayable(invoice);
  const isEmployers = canBePaid && !userIsPayer;
  const ownPayments = useGetPaymentByKid(kid, {
    query: {
      enabled: canBePaid && !isEmployers,
      queryFn: ({ signal }) => readPayments(kid, signal),
      staleTime: 0,
      refetchInterval: isFollowed && interval,
    },
  });
  const bills = useGetAllTransactionsForACustomer({
    query: { enabled: canBePaid, ...(isEmployers && { staleTime: 0 }) },
  });
  // Only the bill tells what was paid elsewhere, such as at the bank.
  const isBillCurrent = checkAmounts(bills).areCurrent;
  const source = isEmployers || !isBillCurrent ? bills : ownPayments;
  // An earlier answer doesn't tell whether somebody has paid since.
  const isCurrent =
    isBillCurrent && checkAmounts(source).areCurrent && source.isFetchedAfterMount && !source.error;
  return {
    /** Missing until it is known who has paid, and after a failure. */
    payments: isCurrent ? (ownPayments.data ?? []) : undefined,
    /** What was read for it; missing where the invoice can't be paid. */
    source: canBePaid ? source : undefined,
    /** Reads the payments again, but not the bill. */
    refetch: async () => canBePaid && !isEmployers && refetchOnce(ownPayments),
  };
}
