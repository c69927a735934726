import { millisecondsInMinute } from 'date-fns/constants';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackOrder } from '@/access/analytics/events';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { appStateService } from '@/platform/appState';
import { showLastingSnack } from '@/screens/shared/changing/showLastingSnack';
import { usePresence } from '@/screens/shared/changing/usePresence';
import { isFinal, type Payment, type PaymentStatus } from './model/paymentKinds';
import { useFinishPayment } from './model/useFinishPayment';
import { nameResultPage } from './model/usePaymentResult';
import { usePaymentStatus } from './model/usePaymentStatus';
import { useStartedPayments } from './model/useStartedPayments';

/** Asks for a minute what has become of a payment, and records the answer. */
function PaymentReader({ payment }: { payment: Payment }) {
  const { id, purchase, progress, isShown } = payment;
  const snackService = useSnackService();
  const analyticsService = useAnalyticsService();
  const { record } = useStartedPayments();
  const finish = useFinishPayment();
  const isPurchasePageOpen = usePresence(purchase, { isPresent: false });
  const isResultPageOpen = usePresence(nameResultPage(id), { isPresent: false });
  const [isOver, setIsOver] = useState(false);
  const { status } = usePaymentStatus(payment, !isOver);

  const tellCustomer = (result: PaymentStatus) => {
    const { title, description, orderAnalytics } = result.feedback ?? {};
    const lines = [title, description].filter((line) => line !== undefined);
    if (result.feedback?.status === 'critical') showLastingSnack(snackService, lines);
    else snackService.showSnack(lines);
    if (orderAnalytics) trackOrder(analyticsService, orderAnalytics);
  };
  const recordStatus = useEffectEvent(() => {
    if (status?.state === 'pending') record(id, 'read: pending');
    // The page with the result tells it by itself.
    if (!isFinal(status) || isResultPageOpen()) return;
    // The customer has left that page too early, and no open page would lead there again.
    const isMissed = isShown === true && !isPurchasePageOpen();
    finish(payment, status, isMissed);
    if (isMissed) tellCustomer(status);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each status is recorded once
  useEffect(() => recordStatus(), [status]);

  const begin = useEffectEvent(() => {
    // The page of an invoice waits for it once more.
    if (progress === 'idle') record(id, 'asked again');
  });
  const end = useEffectEvent(() => {
    // The customer may yet leave that page before there is a result.
    if (isResultPageOpen()) return;
    setIsOver(true);
    record(id, 'no result within a minute');
  });
  useEffect(() => {
    if (isOver) return;
    begin();
    const minutes = setInterval(() => end(), millisecondsInMinute);
    return () => clearInterval(minutes);
  }, [isOver]);
  return null;
}

/** When the customer came to the app; nothing while it is in the background. */
const findVisit = () => (appStateService.current() === 'active' ? Date.now() : undefined);

/** Each visit of the customer to the app has a minute of its own. */
function FollowedPayment({ payment }: { payment: Payment }) {
  const [visit, setVisit] = useState(findVisit);
  useEffect(() => appStateService.subscribe(() => setVisit(findVisit())), []);
  return visit && <PaymentReader key={visit} payment={payment} />;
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
