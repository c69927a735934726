import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { trackVippsOrder } from '@/access/analytics/events';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import type { AnalyticsService } from '@/core/locator/AnalyticsService';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { usePresence } from '@/screens/shared/usePresence';
import { useTellFailure } from '@/screens/shared/useTellFailure';
import { isFinal, type PaymentFacts, type PaymentStatus, paymentKinds } from './paymentKinds';
import { usePaymentStatus } from './usePaymentStatus';
import { useStartedPayments } from './useStartedPayments';

/** While the page with the result is open, `PaymentFollower` leaves the result to it. */
export const nameResultPage = (paymentId: string) => `result of ${paymentId}`;

/** Reports a sale to analytics; to be called when the customer is told of it, so that it is counted once. */
export function trackSale(
  analyticsService: AnalyticsService,
  { id, kind, productName, amount, isCorporate }: PaymentFacts,
  { state, agreement }: PaymentStatus,
): void {
  const { category } = paymentKinds[kind];
  if (state !== 'done' || !category) return;
  trackVippsOrder({
    analyticsService,
    category,
    name: agreement?.name ?? productName ?? '',
    price: amount || undefined,
    orderId: agreement?.id ?? id,
    isCorporate,
  });
}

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
  const { id, kind } = payment;
  const analyticsService = useAnalyticsService();
  const queryClient = useQueryClient();
  const { record } = useStartedPayments();
  usePresence(nameResultPage(id), { isPresent: enabled });
  const { status, error, refetch } = usePaymentStatus(payment, enabled);

  const recordResult = useEffectEvent(() => {
    record(id, isFinal(status) ? 'result told' : 'result page opened');
    if (!isFinal(status)) return;
    refetchAfterChange(queryClient, paymentKinds[kind].invalidates);
    trackSale(analyticsService, payment, status);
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
