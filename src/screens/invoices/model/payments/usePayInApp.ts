import { useQueryClient } from '@tanstack/react-query';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo } from '@/core/errors';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { now } from '@/platform/clock';
import { ask, NOTHING_SENT } from '@/screens/shared/sendNow';
import { useIsInView } from '@/screens/shared/useIsInView';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { useSend } from '@/screens/shared/useSend';
import { namePurchase, type Payment, type Purchase, paymentKinds } from './paymentKinds';
import { useOpenPaymentApp } from './useOpenPaymentApp';
import { useOpenResult } from './useOpenResult';
import { useStartedPayments } from './useStartedPayments';

/** Hands the customer over to the payment app. Of one purchase only one payment is open, and none after it is paid. */
export function usePayInApp(purchase: Purchase) {
  const navigation = useAppNavigation();
  const isInView = useIsInView();
  const queryClient = useQueryClient();
  const openPaymentApp = useOpenPaymentApp();
  const { find, start, update, end } = useStartedPayments();
  const kind = paymentKinds[purchase.kind];
  const name = namePurchase(purchase);
  const showResult = useOpenResult(name);
  // Nothing changes before it is paid.
  const { isBusy, run } = useSend(kind.nameChange?.(purchase) ?? `purchase ${name}`, []);
  const makePayment = (id = name): Payment => ({
    ...purchase,
    id,
    purchase: name,
    progress: 'open',
    startedAt: now(),
  });

  useReturnToApp(() => {
    if (kind.isResultAwaited) update(name, { progress: 'pending' });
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
          if (state === 'paid' || state === 'done') {
            if (isInView()) showResult(last);
            return NOTHING_SENT;
          }
          // The customer could pay both.
          if (state === 'open') await ask(kind.cancel(last));
          end(last.id);
        }
        return ask(kind.create(purchase));
      },
      onSuccess: async ({ id, address }) => {
        const payment = makePayment(id);
        start(payment);
        // Who has left the page may be about to pay another amount.
        if (isInView() && (await openPaymentApp(address))) return;
        end(payment.id);
        // An agreement has no id of its own: the next one could be cancelled in its place.
        await kind.cancel(payment).catch(captureException);
      },
      onFailure: (refusal) => {
        const last = find(name);
        const isUnread = refusal.reason === 'refused' && getApiErrorInfo(refusal.error)?.method === 'GET';
        // It is unknown whether the earlier payment went through: its result page reads it again.
        if (last && isUnread) showResult(last);
        else kind.showRefusal(navigation, purchase, refusal);
      },
    });
  return { isBusy, pay };
}
