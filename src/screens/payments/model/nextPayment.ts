import { type Payment, type PaymentStatus, paymentKinds } from './paymentKinds';

/** What may happen to a payment. */
export type PaymentEvent =
  /** The customer begins to pay. */
  | 'payment page opened'
  /** The service has said so, or the page of an invoice has found out. */
  | `read: ${Exclude<PaymentStatus['state'], 'open' | 'gone'>}`
  /** The link back from the payment page of an invoice has said so. */
  | 'link back: paid'
  | 'link back: cancelled'
  /** The customer is back on the page where they pay in the payment app. */
  | 'back from the payment app'
  /** The service was asked for a minute. It is asked again when the customer comes back to the app or restarts it. */
  | 'no result within a minute'
  | 'asked again'
  | 'result page opened'
  | 'result told'
  /** The customer cancels it in this app or pays anew, or its payment page couldn't open. */
  | 'given up';

/** As far as is known, the customer hasn't paid yet. */
export const isAwaitingPayment = ({ progress }: Payment) => progress === 'open' || progress === 'idle';

/**
 * What the device remembers of a payment after something has happened to it; nothing once it can be forgotten. If nothing
 * more happens, `useStartedPayments` forgets it after an hour or a week. What the page of an invoice says of it, such as
 * "In progress...", is decided by `getInvoiceState`.
 */
export function nextPayment(payment: Payment, event: PaymentEvent): Payment | undefined {
  switch (event) {
    case 'payment page opened':
      return { ...payment, progress: 'open' };
    case 'link back: paid':
    case 'back from the payment app':
    case 'read: pending':
      return { ...payment, progress: 'pending' };
    case 'read: done':
    case 'read: failed':
      // An invoice stays remembered, as the service may once more list it as unpaid.
      return { ...payment, progress: 'ended', isShown: false };
    case 'read: cancelled':
      // Customers who have just cancelled it in the payment app needn't be told.
      return payment.progress === 'open' ? undefined : { ...payment, progress: 'ended', isShown: false };
    case 'link back: cancelled':
      // Customers who have paid may find an earlier payment page still open, and cancel that.
      return isAwaitingPayment(payment) ? undefined : payment;
    case 'no result within a minute':
      if (!paymentKinds[payment.kind].takesDays) return payment;
      // The invoice's page stops waiting, and offers to pay an "idle" one again.
      return { ...payment, progress: isAwaitingPayment(payment) ? 'idle' : 'ended' };
    case 'asked again':
      return payment.progress === 'idle' ? { ...payment, progress: 'open' } : payment;
    case 'result page opened':
      return { ...payment, isShown: true };
    case 'result told':
    case 'given up':
      return undefined;
  }
}
