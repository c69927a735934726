import { useSyncExternalStore } from 'react';
import { useObservable } from '@/core/useObservable';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { appStateService } from '@/platform/appState';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { type PaymentFacts, paymentKinds } from './paymentKinds';
import { useStartedPayments } from './useStartedPayments';

/** Its listeners are the open pages where this is paid. */
export const usePagesOf = (purchaseName: string) => useLastingValue<never>(`pages of ${purchaseName}`);

/**
 * For a page where something is paid in the payment app: opens the result by itself, once. The customer may have paid and
 * come back without the payment app's link.
 */
export function useOpenResult(purchaseName: string) {
  const navigation = useAppNavigation();
  const { payments, update } = useStartedPayments();
  useObservable(usePagesOf(purchaseName));
  const due = payments.find(
    ({ purchase, progress, isShown }) => purchase === purchaseName && progress !== 'open' && !isShown,
  );
  const showResult = (payment: PaymentFacts) => {
    update(payment.id, { isShown: true });
    paymentKinds[payment.kind].showResult?.(navigation, payment);
  };
  // Other tabs of the browser may show the same page.
  const isInView = useSyncExternalStore(appStateService.subscribe, appStateService.current) === 'active';
  useMoveOn(isInView && due !== undefined, () => due && showResult(due));
  return showResult;
}
