import { useGetAllTransactionsForACustomer, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { useStartedPayments } from '@/screens/payments/model/useStartedPayments';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { getInvoiceState, isPayable } from '../model/getInvoiceState';
import { getPaymentsOptions } from '../model/invoicePayments';

/** Whether the invoice is paid. For an employer's, the payments can't be read: only the list of invoices tells. */
export function useInvoiceState(invoice: MobileInvoice) {
  const { invoiceId, kid = '', userIsPayer = false } = invoice;
  const started = useStartedPayments().payments.find(
    ({ kind, id }) => kind === 'invoice' && id === invoiceId,
  );
  const canBePaid = isPayable(invoice);
  const ownPayments = useGetPaymentByKid(kid, {
    query: { ...getPaymentsOptions(kid), enabled: canBePaid && userIsPayer },
  });
  const bills = useGetAllTransactionsForACustomer({
    query: { enabled: canBePaid, ...(!userIsPayer && { staleTime: 0 }) },
  });
  // Only the bill tells what was paid elsewhere, such as at the bank.
  const isBillCurrent = checkAmounts(bills).areCurrent;
  const source = userIsPayer && isBillCurrent ? ownPayments : bills;
  // An earlier answer doesn't tell whether somebody has paid since.
  const isCurrent =
    isBillCurrent && checkAmounts(source).areCurrent && source.isFetchedAfterMount && !source.error;
  const { error, isFetching } = source;
  const refetchFailed = () => Promise.all([bills, ownPayments].filter((read) => read.error).map(refetchOnce));
  return {
    state: getInvoiceState({
      invoice,
      payments: userIsPayer ? ownPayments.data : [],
      freshness: isCurrent ? 'current' : error ? 'unread' : 'reading',
      started,
    }),
    isCurrent,
    /** What the customer has started to pay on this device. */
    started,
    /** What was read for it; missing where the invoice can't be paid. */
    source: canBePaid ? { error, isFetching, refetch: refetchFailed } : undefined,
    /** Reads the payments again, but not the bill. */
    refetch: async () => canBePaid && userIsPayer && refetchOnce(ownPayments),
    refetchBill: () => refetchOnce(bills),
  };
}
