import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { startPayment } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { ask } from '@/screens/shared/sendNow';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { useSend } from '@/screens/shared/useSend';
import { useStartedPayment } from '@/screens/shared/useStartedPayment';
import { invoicesRoutes } from '../routes';
import { awaitBooking } from './awaitBooking';
import { getPaymentState, isPayable } from './getPaymentState';
import { followAttempt, type PaymentAttempt, type PaymentEvent } from './paymentAttempt';
import { usePayments } from './usePayments';

const makeReturnLink = (invoiceId: string, paymentSuccess: 'true' | 'false') =>
  deepLinkPrefix +
  invoicesRoutes.MobileInvoiceDetails.path.replace(':invoiceId', invoiceId) +
  encodeQuery({ paymentSuccess });

const formatPaymentAmount = (amount: number) => `NOK ${amount.toFixed(2)}`;

interface Return {
  /** The result that the link back from the payment page names. */
  hasPaid: boolean | undefined;
  /** Removes the result from the screen's parameters, so that it counts only once. */
  onNoted: () => void;
}

/** Pays an invoice on the payment page and follows what becomes of it. */
export function useInvoicePayment(invoice: MobileInvoice, { hasPaid, onNoted }: Return) {
  const { invoiceId } = invoice;
  const queryClient = useQueryClient();
  const openLink = useTrustedLinkOpener();
  const { isBusy, run } = useSend(`invoice ${invoiceId}`, ['payment-connect', 'invoices']);
  // Several tabs may show this invoice, and the link back opens the first of them. They share the attempt, and only one
  // of them follows the booking.
  const attempt$ = useLastingValue<PaymentAttempt>(`payment of invoice ${invoiceId}`);
  const attempt = useObservable(attempt$);
  const isFollowed$ = useLastingValue<boolean>(`booking of invoice ${invoiceId}`);
  const { payments, source, refetch, remember } = usePayments(invoice, attempt?.state === 'started');
  const state = getPaymentState({ invoice, payments, attempt });

  const startedPayment = useStartedPayment();
  const purchase = `invoice ${invoiceId} ${invoice.remainingAmount}`;

  const note = useEffectEvent((event: PaymentEvent) => {
    // The app may have been closed while the payment page was open.
    const started: PaymentAttempt | undefined = startedPayment.find(purchase) && {
      state: 'started',
      remainingAmount: invoice.remainingAmount,
    };
    const next = followAttempt(attempt$.get() ?? started, event, invoice);
    attempt$.set(next);
    if (next?.state !== 'started' && next?.state !== 'unanswered') startedPayment.end(invoiceId);
  });
  const noteLink = useEffectEvent((isPaid: boolean) => {
    const { remainingAmount } = attempt$.get() ?? invoice;
    note(isPaid ? 'paid' : 'cancelled');
    if (isPaid) remember(remainingAmount);
    onNoted();
  });
  useEffect(() => {
    if (hasPaid !== undefined) noteLink(hasPaid);
  }, [hasPaid]);
  useReturnToApp(() => note('returned'));
  useEffect(() => {
    note('returned');
    return () => {
      if (!attempt$.hasListeners()) note('left');
    };
  }, [attempt$]);

  const followBooking = useEffectEvent(async () => {
    if (isFollowed$.get()) return;
    isFollowed$.set(true);
    let followed: PaymentAttempt | undefined;
    let isBooked: boolean;
    do {
      followed = attempt$.get();
      isBooked = await awaitBooking(queryClient, invoice);
      // What the customer has done meanwhile gets a minute of its own.
    } while (!isBooked && attempt$.get() !== followed);
    isFollowed$.set(false);
    if (!isBooked) note('not booked');
  });
  const isAwaited = state === 'on its way' || state === 'unanswered' || state === 'paid';
  useEffect(() => {
    if (isAwaited) void followBooking();
  }, [isAwaited]);

  const pay = () => {
    if (!isPayable(invoice)) return;
    const { kid, remainingAmount } = invoice;
    const refuse = (refusal: PaymentAttempt['refusal']) =>
      attempt$.set({ state: 'refused', remainingAmount, refusal });
    attempt$.set(undefined);
    run({
      send: () =>
        ask(
          startPayment({
            amount: formatPaymentAmount(remainingAmount),
            kid,
            paymentDescription: getString('usage_recurring_mobile_subscription_subtitle'),
            cancelRedirect: makeReturnLink(invoiceId, 'false'),
            successRedirect: makeReturnLink(invoiceId, 'true'),
          }),
        ),
      onSuccess: ({ paymentPage }) => {
        if (!paymentPage) {
          refuse({ title: getString('generic_error'), description: getString('generic_error_message') });
          return;
        }
        attempt$.set({ state: 'started', remainingAmount });
        // Of their own invoice the service tells who has paid.
        if (!invoice.userIsPayer) startedPayment.start({ orderId: invoiceId, purchase, result: {} });
        openLink(paymentPage, { isPrivate: true });
      },
      onFailure: refuse,
    });
  };

  return { state, refusal: attempt?.refusal, isBusy, pay, source, refetch };
}
