import { useSyncExternalStore } from 'react';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { appStateService } from '@/platform/appState';
import { usePresence } from '@/screens/shared/changing/usePresence';
import { isAwaitingPayment } from './nextPayment';
import { type PaymentFacts, paymentKinds } from './paymentKinds';
import { useStartedPayments } from './useStartedPayments';

/**
 * For a page where something is paid in the payment app: opens the page with the result, once. The payment app's link does
 * so too, but customers may come back without it.
 */
export function useOpenResult(purchaseName: string) {
  const navigation = useAppNavigation();
  const { payments, record } = useStartedPayments();
  // For `PaymentFollower`, which tells the result itself where no such page is open.
  usePresence(purchaseName);
  const due = payments.find(
    (payment) => payment.purchase === purchaseName && !isAwaitingPayment(payment) && !payment.isShown,
  );
  const showResult = (payment: PaymentFacts) => {
    record(payment.id, 'result page opened');
    paymentKinds[payment.kind].showResult?.(navigation, payment);
  };
  // Other tabs of the browser may show the same page.
  const isInView = useSyncExternalStore(appStateService.subscribe, appStateService.current) === 'active';
  useMoveOn(isInView && due !== undefined, () => due && showResult(due));
  return showResult;
}
