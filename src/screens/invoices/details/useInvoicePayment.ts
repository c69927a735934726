import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { startPayment, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { useSend } from '@/screens/shared/useSend';
import { invoicesRoutes } from '../routes';
import { awaitBooking, bookingInterval } from './awaitBooking';
import { getPaymentState, isPayable, type PaymentAttempt } from './getPaymentState';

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
export function useInvoicePayment(
  invoiceId: string,
  invoice: MobileInvoice | undefined,
  { hasPaid, onNoted }: Return,
) {
  const queryClient = useQueryClient();
  const openLink = useTrustedLinkOpener();
  const { isBusy, run } = useSend(`invoice ${invoiceId}`, ['payment-connect']);
  // Several tabs may show this invoice, and the link back opens the first of them. They share the attempt.
  const attempt$ = useLastingValue<PaymentAttempt>(`payment of invoice ${invoiceId}`);
  const isAwaited$ = useLastingValue<boolean>(`booking of invoice ${invoiceId}`);
  const attempt = useObservable(attempt$);

  const isRead = invoice !== undefined && isPayable(invoice) && invoice.userIsPayer;
  const payments = useGetPaymentByKid(invoice?.kid, {
    query: {
      enabled: isRead,
      staleTime: 0,
      refetchInterval: attempt?.state === 'started' && bookingInterval,
    },
  });
  // An earlier answer doesn't tell whether somebody has paid since.
  const isCurrent = payments.isFetchedAfterMount && !payments.error;
  const state = invoice
    ? getPaymentState({ invoice, payments: isCurrent ? payments.data : undefined, attempt })
    : 'not payable';

  const noteReturn = useEffectEvent(() => {
    if (!invoice || hasPaid === undefined) return;
    const { remainingAmount } = attempt$.get() ?? invoice;
    attempt$.set({ state: hasPaid ? 'on its way' : 'cancelled', remainingAmount });
    onNoted();
  });
  const isKnown = invoice !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the link may come before the invoice is read
  useEffect(() => noteReturn(), [hasPaid, isKnown]);

  const followBooking = useEffectEvent(async () => {
    if (!invoice || isAwaited$.get()) return;
    isAwaited$.set(true);
    const isBooked = await awaitBooking(queryClient, invoice);
    isAwaited$.set(false);
    // The link back said that it is paid, but no payment has arrived. Those of other payers can't be read.
    if (!isBooked && invoice.userIsPayer && attempt$.get()?.state === 'on its way') attempt$.set(undefined);
  });
  const isUnbooked = state === 'on its way' || state === 'paid';
  useEffect(() => {
    if (isUnbooked) void followBooking();
  }, [isUnbooked]);

  useEffect(
    () => () => {
      if (attempt$.get()?.state !== 'on its way' && !attempt$.hasListeners()) attempt$.set(undefined);
    },
    [attempt$],
  );

  const pay = ({ kid = '', remainingAmount }: MobileInvoice) => {
    const refuse = (refusal: PaymentAttempt['refusal']) =>
      attempt$.set({ state: 'refused', remainingAmount, refusal });
    attempt$.set(undefined);
    run({
      send: () =>
        startPayment({
          amount: formatPaymentAmount(remainingAmount),
          kid,
          paymentDescription: getString('usage_recurring_mobile_subscription_subtitle'),
          cancelRedirect: makeReturnLink(invoiceId, 'false'),
          successRedirect: makeReturnLink(invoiceId, 'true'),
        }),
      onSuccess: ({ paymentPage }) => {
        if (!paymentPage) {
          refuse({ title: getString('generic_error'), description: getString('generic_error_message') });
          return;
        }
        attempt$.set({ state: 'started', remainingAmount });
        openLink(paymentPage, { isPrivate: true });
      },
      onFailure: refuse,
    });
  };

  return {
    state,
    refusal: attempt?.refusal,
    isBusy,
    pay: () => invoice && pay(invoice),
    /** Missing where there are none to read. */
    payments: isRead ? payments : undefined,
  };
}
