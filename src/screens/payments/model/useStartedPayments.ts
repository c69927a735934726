import { millisecondsInHour, millisecondsInWeek } from 'date-fns/constants';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { StartedPayment } from '@/core/preferences/schema';
import { useObservable } from '@/core/useObservable';
import { now } from '@/platform/clock';
import { isAwaitingPayment, nextPayment, type PaymentEvent } from './nextPayment';
import { type Payment, paymentKinds } from './paymentKinds';

/** Another tab of the browser may run a newer version of the app, in which there is more to pay for. */
const isKnown = (payment: StartedPayment): payment is Payment => Object.hasOwn(paymentKinds, payment.kind);

function isRemembered(payment: StartedPayment): payment is Payment {
  if (!isKnown(payment)) return false;
  const isLong = paymentKinds[payment.kind].takesDays && !isAwaitingPayment(payment);
  return now() - payment.startedAt < (isLong ? millisecondsInWeek : millisecondsInHour);
}

/**
 * What the customer has started to pay, until they have been told what became of it. It is kept on the device: the app
 * may be closed, or its page reloaded, while the customer pays.
 */
export function useStartedPayments() {
  const preferences = usePreferencesService();
  const payments = useObservable(preferences.observe('payments'));
  const change = (make: (payments: Payment[]) => Payment[]) =>
    preferences.modify('payments', (all) => [
      ...all.filter((payment) => !isKnown(payment)),
      ...make(all.filter(isRemembered)),
    ]);
  return {
    payments: payments.filter(isRemembered),
    /** As it is now, where `payments` is as the page was drawn. */
    find: (purchase: string) =>
      preferences
        .get('payments')
        .filter(isRemembered)
        .find((payment) => payment.purchase === purchase),
    /** Takes the place of an earlier payment of the same purchase. */
    start: (facts: Omit<Payment, 'progress' | 'startedAt'>, event: PaymentEvent) =>
      change((recent) =>
        recent
          .filter(({ purchase }) => purchase !== facts.purchase)
          .concat(nextPayment({ ...facts, progress: 'open', startedAt: now() }, event) ?? []),
      ),
    /** Notes what has happened to a payment. */
    record: (paymentId: string, event: PaymentEvent) =>
      change((recent) =>
        recent.flatMap((payment) =>
          payment.id === paymentId ? (nextPayment(payment, event) ?? []) : payment,
        ),
      ),
  };
}
