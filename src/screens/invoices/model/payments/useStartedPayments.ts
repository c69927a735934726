import { millisecondsInHour, millisecondsInWeek } from 'date-fns/constants';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { StartedPayment } from '@/core/preferences/schema';
import { useObservable } from '@/core/useObservable';
import { now } from '@/platform/clock';
import { type Payment, paymentKinds } from './paymentKinds';

const isKnown = (payment: StartedPayment): payment is Payment => Object.hasOwn(paymentKinds, payment.kind);

export function isRecent(payment: StartedPayment): payment is Payment {
  if (!isKnown(payment)) return false;
  const { kind, progress, startedAt } = payment;
  const isLong = paymentKinds[kind].takesDays && (progress === 'pending' || progress === 'ended');
  return now() - startedAt < (isLong ? millisecondsInWeek : millisecondsInHour);
}

/**
 * What the customer has started to pay, until its outcome is known and told. It is kept on the device: the app may be
 * closed, or its page reloaded, while the customer pays. `PaymentFollower` finds out what becomes of it.
 */
export function useStartedPayments() {
  const preferences = usePreferencesService();
  const payments = useObservable(preferences.observe('payments'));
  const change = (make: (recent: Payment[]) => Payment[]) =>
    preferences.modify('payments', (all) => make(all.filter(isRecent)));
  return {
    payments: payments.filter(isRecent),
    /** The last payment of that purchase, also in the middle of a change. */
    find: (purchase: string) =>
      preferences
        .get('payments')
        .filter(isRecent)
        .find((payment) => payment.purchase === purchase),
    /** Takes the place of an earlier payment of the same purchase. */
    start: (payment: Payment) =>
      change((recent) => [...recent.filter(({ purchase }) => purchase !== payment.purchase), payment]),
    update: (paymentId: string, changes: Partial<Pick<Payment, 'progress' | 'isShown'>>) =>
      change((recent) =>
        recent.map((payment) => (payment.id === paymentId ? { ...payment, ...changes } : payment)),
      ),
    end: (paymentId: string) => change((recent) => recent.filter(({ id }) => id !== paymentId)),
  };
}
