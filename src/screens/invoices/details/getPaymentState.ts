import { millisecondsInDay, millisecondsInHour } from 'date-fns/constants';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';

export type PaymentState =
  /** There is nothing to pay, or it can't be paid in the app. */
  | 'not payable'
  /** A payment may be on its way. */
  | 'unknown'
  | 'to pay'
  /** The payment page is open. */
  | 'started'
  | 'on its way'
  /** The payment is complete, but the invoice doesn't show it yet. */
  | 'paid'
  | 'cancelled'
  /** No payment could be started. */
  | 'refused';

/** The customer's latest attempt to pay the invoice. */
export interface PaymentAttempt {
  /** "on its way": the link back said that it is paid, and the services are asked for it. */
  state: 'started' | 'on its way' | 'cancelled' | 'refused';
  /** What remained to be paid when the attempt began. */
  remainingAmount: number;
  refusal?: { title: string; description: string };
}

interface KnownOfPayment {
  invoice: MobileInvoice;
  /** Missing until they are read, and after a failure. */
  payments: readonly InvoicePayment[] | undefined;
  attempt?: PaymentAttempt;
}

const longestPayment = millisecondsInDay;
/** An older payment may have been for another part of the amount. */
const longestBooking = millisecondsInHour;

export const isPayable = ({ status, remainingAmount, kid }: MobileInvoice) =>
  Boolean(kid && remainingAmount) && (status === 'OPEN' || status === 'PARTIALLY_PAID');

const timeOf = ({ startTime }: InvoicePayment) => Number(startTime ?? 0);

/** Combines the invoice's own status with the payments for it, which are known earlier. */
export function getPaymentState({ invoice, payments, attempt }: KnownOfPayment): PaymentState {
  if (!isPayable(invoice)) return 'not payable';
  // If it has changed, the payment has already been subtracted from it.
  const isSameAmount = attempt?.remainingAmount === invoice.remainingAmount;
  // The payments of an employer can't be read, so they are missing for good.
  if (!payments && invoice.userIsPayer)
    return isSameAmount && attempt?.state === 'on its way' ? 'on its way' : 'unknown';

  const [latest] = [...(payments ?? [])].sort((one, other) => timeOf(other) - timeOf(one));
  const age = latest ? getCurrentDate().getTime() - timeOf(latest) : 0;
  if (latest?.status === 'IN_PROGRESS' && age < longestPayment) return 'on its way';
  if (attempt && !isSameAmount) return 'to pay';
  if (latest?.status === 'CLOSED' && age < longestBooking) return 'paid';
  return attempt?.state ?? 'to pay';
}
