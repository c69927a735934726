import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';

/** The customer's latest attempt to pay an invoice. */
export interface PaymentAttempt {
  /**
   * "started": the payment page is open. "on its way": its link back said that the invoice is paid. "unanswered": the
   * customer is back without that link, and may have paid.
   */
  state: 'started' | 'on its way' | 'unanswered' | 'cancelled' | 'refused';
  /** What remained to be paid when the attempt began. */
  remainingAmount: number | undefined;
  refusal?: { title: string; description: string };
}

export type PaymentEvent =
  /** What the link back from the payment page says. */
  | 'paid'
  | 'cancelled'
  /** The customer has come back to the app, or to the invoice, by another way. */
  | 'returned'
  /** No screen shows the invoice any more. */
  | 'left'
  /** The bill hasn't changed within a minute. */
  | 'not booked';

/** The invoice is paid or may be, and no service tells so yet. */
export const isUnconfirmed = (attempt: PaymentAttempt | undefined) =>
  attempt?.state === 'on its way' || attempt?.state === 'unanswered';

/**
 * What an event makes of the attempt. The payments for an employer's invoice can't be read: that it was paid without the
 * link back, only the bill tells.
 */
export function followAttempt(
  attempt: PaymentAttempt | undefined,
  event: PaymentEvent,
  invoice: MobileInvoice,
): PaymentAttempt | undefined {
  const { remainingAmount } = attempt ?? invoice;
  const mayBePaidUnseen = attempt?.state === 'started' && !invoice.userIsPayer;
  switch (event) {
    case 'paid':
      return { state: 'on its way', remainingAmount };
    case 'cancelled':
      // Another payment page may have been left open.
      return attempt?.state === 'on its way' ? attempt : { state: 'cancelled', remainingAmount };
    case 'returned':
      // Also for who has been back before: what was paid since then needs its time too.
      return mayBePaidUnseen || attempt?.state === 'unanswered'
        ? { state: 'unanswered', remainingAmount }
        : attempt;
    case 'left':
      return mayBePaidUnseen || isUnconfirmed(attempt) ? attempt : undefined;
    case 'not booked':
      // By now a payment would have confirmed the link, if payments can be read.
      return attempt?.state === (invoice.userIsPayer ? 'on its way' : 'unanswered') ? undefined : attempt;
  }
}
