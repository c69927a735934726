import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { usePresence } from '@/screens/shared/changing/usePresence';
import { useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { isFinal, type PaymentFacts } from './paymentKinds';
import { useFinishPayment } from './useFinishPayment';
import { usePaymentStatus } from './usePaymentStatus';
import { useStartedPayments } from './useStartedPayments';

/** While the page with the result is open, `PaymentFollower` leaves the result to it. */
export const nameResultPage = (paymentId: string) => `result of ${paymentId}`;

function useIsTabFocused(): boolean {
  const tab = useAppNavigation().getParent();
  return useSyncExternalStore(
    (onChange) => {
      const ends = [tab?.addListener('focus', onChange), tab?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    () => tab?.isFocused() !== false,
  );
}

/** For the page that tells the customer what has become of a payment. After that the payment is forgotten. */
export function usePaymentResult(payment: PaymentFacts, enabled = true) {
  const { id } = payment;
  const { record } = useStartedPayments();
  const finish = useFinishPayment();
  usePresence(nameResultPage(id), { isPresent: enabled });
  const { status, error, refetch } = usePaymentStatus(payment, enabled);

  const recordResult = useEffectEvent(() => {
    if (isFinal(status)) finish(payment, status, true);
    else record(id, 'result page opened');
  });
  const hasResult = isFinal(status);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once when the page opens, and once when there is a result
  useEffect(() => recordResult(), [hasResult]);

  const isFocused = useIsFocused();
  // An earlier status of the payment may lie above the page.
  const hasFeedbackAbove = useNavigationState(({ routes }) => routes.at(-1)?.name === 'FeedbackScreen');
  const isInView = useIsTabFocused() && (isFocused || hasFeedbackAbove);
  const tellFailure = useTellFailure();
  const { status: outcome, screenTitle = '', title = '', description = '' } = status?.feedback ?? {};
  const hasFailed = outcome === 'critical';
  const tell = useEffectEvent(() => {
    if (!isInView) tellFailure([screenTitle, title, description]);
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
  return { status, error, refetch, isInView };
}
