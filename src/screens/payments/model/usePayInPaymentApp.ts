import { useQueryClient } from '@tanstack/react-query';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo } from '@/core/errors';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { ask, NOTHING_SENT } from '@/screens/shared/changing/sendNow';
import { useIsInView } from '@/screens/shared/changing/useIsInView';
import { useSend } from '@/screens/shared/changing/useSend';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { namePurchase, type Purchase, paymentKinds } from './paymentKinds';
import { useOpenPaymentApp } from './useOpenPaymentApp';
import { useOpenResult } from './useOpenResult';
import { useStartedPayments } from './useStartedPayments';

/**
 * Hands the customer over to the payment app. An earlier payment for the same purchase is cancelled before; if it is paid,
 * its result opens instead.
 */
export function usePayInPaymentApp(purchase: Purchase) {
  const navigation = useAppNavigation();
  const isInView = useIsInView();
  const queryClient = useQueryClient();
  const openPaymentApp = useOpenPaymentApp();
  const { find, start, record } = useStartedPayments();
  const kind = paymentKinds[purchase.kind];
  const name = namePurchase(purchase);
  const showResult = useOpenResult(name);
  // No answers are outdated before it is paid.
  const { isBusy, run } = useSend(kind.nameChange?.(purchase) ?? `purchase ${name}`, []);
  const makePayment = (id = name) => ({ ...purchase, id, purchase: name });

  useReturnToApp(() => {
    if (kind.isResultAwaited) record(name, 'back from the payment app');
  });

  const pay = () =>
    run({
      send: async () => {
        const last = find(name) ?? (kind.isFoundWithoutId ? makePayment() : undefined);
        if (last) {
          const { state } = await kind.read(last, queryClient).catch((error: unknown) => {
            if (kind.isMissing(error)) return { state: 'gone' };
            throw error;
          });
          if (state === 'pending' || state === 'done') {
            if (isInView()) showResult(last);
            return NOTHING_SENT;
          }
          // Otherwise the customer could pay both.
          if (state === 'open') await ask(kind.cancel(last));
          record(last.id, 'given up');
        }
        return ask(kind.create(purchase));
      },
      onSuccess: async ({ id, address }) => {
        const payment = makePayment(id);
        start(payment, 'payment page opened');
        // Customers who have left the page may be about to pay another amount.
        if (isInView() && (await openPaymentApp(address))) return;
        record(payment.id, 'given up');
        // Awaited, as the next payment may have the same id and would be cancelled in its place.
        await kind.cancel(payment).catch(captureException);
      },
      onFailure: (refusal) => {
        const last = find(name);
        const isUnread = refusal.reason === 'refused' && getApiErrorInfo(refusal.error)?.method === 'GET';
        // The earlier payment may have gone through: the page with its result tries to read it again.
        if (last && isUnread) showResult(last);
        else kind.showRefusal(navigation, purchase, refusal);
      },
    });
  return { isBusy, pay };
}
