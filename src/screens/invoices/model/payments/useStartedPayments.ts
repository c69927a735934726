import { millisecondsInHour, millisecondsInWeek } from 'date-fns/constants';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { StartedPayment } from '@/core/preferences/schema';
import { useObservable } from '@/core/useObservable';
import { now } from '@/platform/clock';

/** The money for an invoice may take days: nothing is booked on weekends and holidays. */
export const isRecent = ({ kind, progress, startedAt }: StartedPayment) =>
  now() - startedAt <
  (kind === 'invoice' && (progress === 'pending' || progress === 'ended')
    ? millisecondsInWeek
    : millisecondsInHour);

/**
 * What the customer has started to pay, until its outcome is known and told. It is kept on the device: the app may be
 * closed, or its page reloaded, while the customer pays. `PaymentFollower` finds out what becomes of it.
 */
export function useStartedPayments() {
  const preferences = usePreferencesService();
  const payments = useObservable(preferences.observe('payments'));
  const change = (make: (recent: StartedPayment[]) => StartedPayment[]) =>
    preferences.modify('payments', (all) => make(all.filter(isRecent)));
  return {
    payments: payments.filter(isRecent),
    /** The last payment of that purchase, also in the middle of a change. */
    find: (purchase: string) =>
      preferences.get('payments').find((payment) => payment.purchase === purchase && isRecent(payment)),
    /** Takes the place of an earlier payment of the same purchase. */
    start: (payment: StartedPayment) =>
      change((recent) => [...recent.filter(({ purchase }) => purchase !== payment.purchase), payment]),
    update: (paymentId: string, changes: Partial<Pick<StartedPayment, 'progress' | 'isShown'>>) =>
      change((recent) =>
        recent.map((payment) => (payment.id === paymentId ? { ...payment, ...changes } : payment)),
      ),
    end: (paymentId: string) => change((recent) => recent.filter(({ id }) => id !== paymentId)),
  };
}
