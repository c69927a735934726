import { useQueryClient } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrder } from '@/access/analytics/events';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { wait } from '@/core/wait';
import { appStateService } from '@/platform/appState';
import { showLastingSnack } from '@/screens/shared/showLastingSnack';
import { usePresence } from '@/screens/shared/usePresence';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { isFinal, type Payment, type PaymentStatus, paymentKinds } from './model/paymentKinds';
import { makeResultKey, readInterval, trackPayment } from './model/usePaymentResult';
import { useStartedPayments } from './model/useStartedPayments';

const readsPerMinute = millisecondsInMinute / readInterval;

/** Reads a payment for a minute after its start, after a restart of the app, and after each return to it. */
function FollowedPayment({ payment }: { payment: Payment }) {
  const { id, kind, progress, isShown } = payment;
  const { invalidates, read } = paymentKinds[kind];
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const analyticsService = useAnalyticsService();
  const { record } = useStartedPayments();
  const isPurchasePageOpen = usePresence(payment.purchase, { isPresent: false });
  const [returns, setReturns] = useState(0);
  useReturnToApp(() => setReturns((count) => count + 1));

  const isReadByPage = () =>
    queryClient.getQueryCache().findAll({ queryKey: makeResultKey(id), type: 'active' }).length > 0;
  const tellCustomer = (status: PaymentStatus) => {
    const { title, description, orderAnalytics } = status.feedback ?? {};
    const lines = [title, description].filter((line) => line !== undefined);
    if (status.feedback?.status === 'critical') showLastingSnack(snackService, lines);
    else snackService.showSnack(lines);
    trackPayment(analyticsService, payment, status);
    if (orderAnalytics) trackOrder(analyticsService, orderAnalytics);
  };

  const recordStatus = useEffectEvent((status: PaymentStatus) => {
    if (status.state === 'pending') record(id, 'read: pending');
    if (!isFinal(status)) return;
    refetchAfterChange(queryClient, invalidates);
    // The customer has left the page with the result too early, and no open page would lead there again.
    const isMissed = isShown && !isPurchasePageOpen();
    if (isMissed) tellCustomer(status);
    record(id, isMissed ? 'result told' : `read: ${status.state}`);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return gets a minute of its own
  useEffect(() => {
    let isOver = false;
    const follow = async () => {
      // The page with its result may be about to open, and reads it then.
      if (progress === 'ended') await wait(readInterval);
      for (let reads = 0; reads < readsPerMinute; await wait(readInterval)) {
        if (isOver || appStateService.current() !== 'active') return;
        if (isReadByPage()) continue;
        reads += 1;
        const status = await read(payment, queryClient).catch(() => undefined);
        // The link back may have opened that page meanwhile.
        if (isOver || isReadByPage()) continue;
        if (status) recordStatus(status);
        if (isFinal(status)) return;
      }
      if (!isOver) record(id, 'no result within a minute');
    };
    // Not for others: anything recorded forgets payments of more than an hour ago, before their result is read.
    if (progress === 'idle') record(id, 'asked again');
    void follow();
    return () => {
      isOver = true;
    };
  }, [returns]);
  return null;
}

/**
 * Finds out what becomes of what the customer has started to pay, whichever page is open, and has read anew what that
 * changes. Draws nothing.
 */
export function PaymentFollower() {
  const { payments } = useStartedPayments();
  return (
    payments
      // Customers may have left the page with the result before it was read.
      .filter(({ progress, isShown }) => progress !== 'ended' || isShown)
      .map((payment) => <FollowedPayment key={`${payment.id} ${payment.startedAt}`} payment={payment} />)
  );
}
