import { millisecondsInHour, millisecondsInWeek } from 'date-fns/constants';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import type { Freshness } from '@/core/cache/freshness';
import { getCurrentDate } from '@/core/dates';
import type { StartedPayment } from '@/core/preferences/schema';

/** How far an invoice is paid. Its own `status` may tell only days later. */
export type InvoiceState =
  /** There is nothing to pay, or it can't be paid in the app. */
  | 'not payable'
  /** The payments haven't been read yet, so one may be on its way. */
  | 'unknown'
  | 'to pay'
  /** The customer has opened the payment page, and may open another one. */
  | 'started'
  /** The same for an employer's invoice, whose payments can't be read: it may be paid already. */
  | 'unanswered'
  | 'on its way'
  /** The payment is complete, but the invoice doesn't show it yet. */
  | 'paid';

/** A payment may have been made that the invoice doesn't show yet, so it mustn't be paid again or postponed. */
export const mayBePaid = (state: InvoiceState) =>
  state === 'on its way' || state === 'paid' || state === 'unanswered' || state === 'unknown';

interface KnownOfPayment {
  invoice: MobileInvoice;
  /** The service's last answer; missing until it is read. */
  payments: readonly InvoicePayment[] | undefined;
  /** Of that answer. */
  freshness?: Freshness;
  /** What the customer has started to pay on this device. */
  started?: Pick<StartedPayment, 'progress' | 'amount'>;
}

type PayableInvoice = MobileInvoice & { kid: string; remainingAmount: number };

/** An invoice may also give money back: its amount is negative then. */
export const isPayable = (invoice: MobileInvoice): invoice is PayableInvoice =>
  Boolean(invoice.kid) &&
  Number(invoice.remainingAmount) > 0 &&
  (invoice.status === 'OPEN' || invoice.status === 'PARTIALLY_PAID');

/** The service's words for a payment that is complete. */
const finished = ['CLOSED', 'SALE', 'RESERVED'];

/** A word that is in neither list may mean "finished" too. */
const isUnfinished = ({ status }: InvoicePayment) =>
  /^(OPEN|STARTED|IN_PROGRESS)$|FAILED|CANCELLED|REJECTED|EXPIRED/.test(status);

/**
 * Decides what the page of an invoice says of its payment: by the invoice, the service's list of payments for it, and what
 * the device remembers of one, which `nextPayment` decides. The service lists payments only to who pays the invoice, and
 * without their amounts.
 */
export function getInvoiceState({
  invoice,
  payments,
  freshness = payments ? 'current' : 'unread',
  started,
}: KnownOfPayment): InvoiceState {
  if (!isPayable(invoice)) return 'not payable';
  // If another amount remains to be paid, the payment has been booked.
  const progress = started?.amount === invoice.remainingAmount ? started.progress : undefined;
  if (progress === 'open' && !invoice.userIsPayer) return 'unanswered';

  const now = getCurrentDate().getTime();
  const has = (wanted: readonly string[], isRecent: (startTime: Date | undefined) => boolean) =>
    payments?.some(({ status, startTime }) => wanted.includes(status) && isRecent(startTime)) === true;
  // Nothing is booked on weekends and holidays. One without a time may have begun just now.
  const isOfLastWeek = (startTime = new Date(now)) => now - startTime.getTime() < millisecondsInWeek;
  const isOnItsWay = has(['IN_PROGRESS'], isOfLastWeek);

  // A minute after a payment the service lists it, so where none may be finished, nothing was paid. An employer's can't be
  // read, and counts as paid.
  const mayBeFinished = !invoice.userIsPayer || !payments?.every(isUnfinished);
  const wasPaidHere = progress === 'pending' || (progress === 'ended' && (isOnItsWay || mayBeFinished));
  // While the payments are read, what was paid on this device isn't called unpaid. A failed read shows as an error.
  if (freshness === 'reading') return wasPaidHere ? 'on its way' : 'unknown';
  if (freshness === 'unread') return progress === 'pending' ? 'on its way' : 'unknown';

  if (isOnItsWay) return 'on its way';
  // On an invoice that is paid in part, a finished payment is mostly the part that has been subtracted.
  const isPartlyPaid = invoice.remainingAmount < (invoice.originalAmount ?? 0);
  const isOfLastHour = (startTime?: Date) => now - Number(startTime ?? 0) < millisecondsInHour;
  if (has(finished, isPartlyPaid ? isOfLastHour : isOfLastWeek)) return 'paid';
  if (wasPaidHere) return 'on its way';
  return progress === 'open' ? 'started' : 'to pay';
}
