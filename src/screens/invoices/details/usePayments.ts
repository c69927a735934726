import { getPaymentByKid, useGetAllTransactionsForACustomer, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import { usePreference } from '@/core/preferences/usePreference';
import { checkAmounts } from '@/screens/shared/checkAmounts';
import { isNotFound } from '@/screens/shared/failureOf';
import { refetchOnce } from '@/screens/shared/queryState';
import { bookingInterval } from './awaitBooking';
import { isPayable } from './getPaymentState';

/** None where the service knows no payment. */
const readPayments = (kid: string, signal: AbortSignal): Promise<InvoicePayment[]> =>
  getPaymentByKid(kid, undefined, signal).catch((error: unknown) => {
    if (isNotFound(error)) return [];
    throw error;
  });

/**
 * Who has paid the invoice. The service tells payments to their payer alone, and without their amounts. The bill itself
 * tells what is paid, and until then the device remembers what the customer has paid.
 */
export function usePayments(invoice: MobileInvoice, isPageOpen: boolean) {
  const { invoiceId, kid = '', remainingAmount, userIsPayer } = invoice;
  const canBePaid = isPayable(invoice);
  const isEmployers = canBePaid && !userIsPayer;
  const ownPayments = useGetPaymentByKid(kid, {
    query: {
      enabled: canBePaid && !isEmployers,
      queryFn: ({ signal }) => readPayments(kid, signal),
      staleTime: 0,
      refetchInterval: isPageOpen && bookingInterval,
    },
  });
  const bills = useGetAllTransactionsForACustomer({
    query: { enabled: canBePaid, ...(isEmployers && { staleTime: 0 }) },
  });
  // Only the bill tells what was paid elsewhere, such as at the bank.
  const isBillCurrent = checkAmounts(bills).areCurrent;
  const [invoicePayments, setInvoicePayments] = usePreference('invoicePayments');
  const findRemembered = () =>
    invoicePayments
      // Once the amount has changed, the payment has been subtracted from it.
      .filter((payment) => payment.invoiceId === invoiceId && payment.remainingAmount === remainingAmount)
      .map(({ paidAt }): InvoicePayment => ({ status: 'IN_PROGRESS', startTime: paidAt }));

  const source = isEmployers || !isBillCurrent ? bills : ownPayments;
  // An earlier answer doesn't tell whether somebody has paid since.
  const isCurrent =
    isBillCurrent && checkAmounts(source).areCurrent && source.isFetchedAfterMount && !source.error;
  const { data: own = [] } = ownPayments;
  // A finished payment may be a part that has been subtracted, or be for what still remains.
  const isUnclear = isEmployers || own.some(({ status }) => status === 'CLOSED');
  const known = isUnclear ? [...own, ...findRemembered()] : own;
  return {
    /** Missing until it is known who has paid, and after a failure. */
    payments: isCurrent ? known : undefined,
    /** What was read for it; missing where the invoice can't be paid. */
    source: canBePaid ? source : undefined,
    /** Reads the payments again, but not the bill. */
    refetch: async () => canBePaid && !isEmployers && refetchOnce(ownPayments),
    /** For what the customer has just paid. */
    remember: (amount: number | undefined) => {
      if (amount === undefined) return;
      setInvoicePayments((earlier) => [
        ...earlier.filter((payment) => payment.invoiceId !== invoiceId),
        { invoiceId, remainingAmount: amount, paidAt: getCurrentDate() },
      ]);
    },
  };
}
