import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrder } from '@/access/analytics/events';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { wait } from '@/core/wait';
import { appStateService } from '@/platform/appState';
import { renewReads } from '@/screens/shared/renewReads';
import { showLastingSnack } from '@/screens/shared/showLastingSnack';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { isFinal, type Payment, type PaymentStatus, paymentKinds } from './paymentKinds';
import { usePagesOf } from './useOpenResult';
import { interval, makeResultKey, trackPayment } from './usePaymentResult';
import { isRecent, useStartedPayments } from './useStartedPayments';

const mostReads = 30;

/** Reads a payment for a minute after its start, after a restart of the app, and after each return to it. */
function FollowedPayment({ payment }: { payment: Payment }) {
  const { id, kind, progress, isShown } = payment;
  const { invalidates, read } = paymentKinds[kind];
  const queryClient = useQueryClient();
  const snackService = useSnackService();
  const analyticsService = useAnalyticsService();
  const { update, end } = useStartedPayments();
  const pages$ = usePagesOf(payment.purchase);
  const [returns, setReturns] = useState(0);
  useReturnToApp(() => setReturns((count) => count + 1));

  const isReadByPage = () =>
    queryClient.getQueryCache().findAll({ queryKey: makeResultKey(id), type: 'active' }).length > 0;
  const tell = (status: PaymentStatus) => {
    const { title, description, orderAnalytics } = status.feedback ?? {};
    const lines = [title, description].filter((line) => line !== undefined);
    if (status.feedback?.status === 'critical') showLastingSnack(snackService, lines);
    else snackService.showSnack(lines);
    trackPayment(analyticsService, payment, status);
    if (orderAnalytics) trackOrder(analyticsService, orderAnalytics);
  };

  const begin = useEffectEvent(() => {
    if (progress === 'idle') update(id, { progress: 'open' });
  });
  const note = useEffectEvent((status: PaymentStatus) => {
    if (!isFinal(status)) {
      if (status.state === 'paid') update(id, { progress: 'pending' });
      return;
    }
    renewReads(queryClient, invalidates);
    // The customer has left the result before there was one, and isn't about to pay the same again.
    const isElsewhere = isShown && !pages$.hasListeners();
    if (isElsewhere) tell(status);
    // Who has cancelled it knows. A paid invoice stays remembered: the service may once more list it as unpaid.
    const isKnown = progress === 'open' && status.state === 'cancelled';
    if (isElsewhere || isKnown) end(id);
    else update(id, { progress: 'ended', isShown: false });
  });
  const giveUp = useEffectEvent(() => {
    if (!isRecent(payment)) end(id);
    else if (paymentKinds[kind].takesDays)
      update(id, { progress: progress === 'pending' ? 'ended' : 'idle' });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return gets a minute of its own
  useEffect(() => {
    let isOver = false;
    const follow = async () => {
      // The page with its result is only just opening.
      if (progress === 'ended') await wait(interval);
      for (let reads = 0; reads < mostReads; await wait(interval)) {
        if (isOver || appStateService.current() !== 'active') return;
        if (isReadByPage()) continue;
        reads += 1;
        const status = await read(payment, queryClient).catch(() => ({ state: 'gone' }) as const);
        // Meanwhile the link back may have opened the page.
        if (isOver || isReadByPage()) continue;
        note(status);
        if (isFinal(status)) return;
      }
      if (!isOver) giveUp();
    };
    begin();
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
      // The page with a result may have been left before that was read.
      .filter(({ progress, isShown }) => progress !== 'ended' || isShown)
      .map((payment) => <FollowedPayment key={`${payment.id} ${payment.startedAt}`} payment={payment} />)
  );
}
