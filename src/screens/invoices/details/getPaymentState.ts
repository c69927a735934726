import { millisecondsInHour, millisecondsInWeek } from 'date-fns/constants';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import { isUnconfirmed, type PaymentAttempt } from './paymentAttempt';

export type PaymentState =
  /** There is nothing to pay, or it can't be paid in the app. */
  | 'not payable'
  /** A payment may be on its way. */
  | 'unknown'
  | 'to pay'
  /** The payment page is open. */
  | 'started'
  /** It may be paid, and only the bill will tell. */
  | 'unanswered'
  | 'on its way'
  /** The payment is complete, but the invoice doesn't show it yet. */
  | 'paid'
  | 'cancelled'
  /** No payment could be started. */
  | 'refused';

interface KnownOfPayment {
  invoice: MobileInvoice;
  /** Missing until it is known who has paid, and after a failure. */
  payments: readonly InvoicePayment[] | undefined;
  attempt?: PaymentAttempt;
}

type PayableInvoice = MobileInvoice & { kid: string; remainingAmount: number };

/** An invoice may also give money back: its amount is negative then. */
export const isPayable = (invoice: MobileInvoice): invoice is PayableInvoice =>
  Boolean(invoice.kid) &&
  Number(invoice.remainingAmount) > 0 &&
  (invoice.status === 'OPEN' || invoice.status === 'PARTIALLY_PAID');

/** Combines the invoice's own status with the payments for it, which are known earlier. */
export function getPaymentState({ invoice, payments, attempt }: KnownOfPayment): PaymentState {
  if (!isPayable(invoice)) return 'not payable';
  // If it has changed, the payment has already been subtracted from it.
  const isSameAmount = attempt?.remainingAmount === invoice.remainingAmount;
  if (!payments) return isSameAmount && isUnconfirmed(attempt) ? attempt.state : 'unknown';

  const now = getCurrentDate().getTime();
  const has = (wanted: string, isRecent: (startTime: Date | undefined) => boolean) =>
    payments.some(({ status, startTime }) => status === wanted && isRecent(startTime));
  // Nothing is booked on weekends and holidays. One without a time may have begun just now.
  const isOfLastWeek = (startTime = new Date(now)) => now - startTime.getTime() < millisecondsInWeek;
  if (has('IN_PROGRESS', isOfLastWeek)) return 'on its way';

  // On an invoice that is paid in part, a finished payment is mostly the part that has been subtracted.
  const isPartlyPaid = invoice.remainingAmount < (invoice.originalAmount ?? 0);
  if (!isPartlyPaid && has('CLOSED', isOfLastWeek)) return 'paid';
  if (attempt && !isSameAmount) return 'to pay';
  const isOfLastHour = (startTime?: Date) => now - Number(startTime ?? 0) < millisecondsInHour;
  if (isPartlyPaid && has('CLOSED', isOfLastHour)) return 'paid';
  return attempt?.state ?? 'to pay';
}
