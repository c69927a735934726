import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { getPaymentByKid, startPayment, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import type { Preferences } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { isNotFound } from '@/screens/shared/failureOf';
import { refetchOnce } from '@/screens/shared/queryState';
import { useLastingValue } from '@/screens/shared/useLastingValue';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { useSend } from '@/screens/shared/useSend';
import { invoicesRoutes } from '../routes';
import { awaitBooking, bookingInterval } from './awaitBooking';
import { getPaymentState, isPayable, type PaymentAttempt } from './getPaymentState';
import type { useTransactionById } from './useTransactionById';

const makeReturnLink = (invoiceId: string, paymentSuccess: 'true' | 'false') =>
  deepLinkPrefix +
  invoicesRoutes.MobileInvoiceDetails.path.replace(':invoiceId', invoiceId) +
  encodeQuery({ paymentSuccess });

const formatPaymentAmount = (amount: number) => `NOK ${amount.toFixed(2)}`;

/** None where the service knows no payment. */
const readPayments = (kid: string, signal: AbortSignal): Promise<InvoicePayment[]> =>
  getPaymentByKid(kid, undefined, signal).catch((error: unknown) => {
    if (isNotFound(error)) return [];
    throw error;
  });

/** Those that the bill doesn't show yet. */
const findPayments = (
  employerPayments: Preferences['employerPayments'],
  { invoiceId, remainingAmount }: MobileInvoice,
): InvoicePayment[] =>
  employerPayments
    .filter((payment) => payment.invoiceId === invoiceId && payment.remainingAmount === remainingAmount)
    .map(({ paidAt }) => ({ status: 'IN_PROGRESS', startTime: paidAt }));

interface Return {
  /** The result that the link back from the payment page names. */
  hasPaid: boolean | undefined;
  /** Removes the result from the screen's parameters, so that it counts only once. */
  onNoted: () => void;
}

/** Pays an invoice on the payment page and follows what becomes of it. */
export function useInvoicePayment(
  invoiceId: string,
  record: ReturnType<typeof useTransactionById>,
  { hasPaid, onNoted }: Return,
) {
  const invoice = record.data?.internalType === 'invoice' ? record.data : undefined;
  const queryClient = useQueryClient();
  const openLink = useTrustedLinkOpener();
  const { isBusy, run } = useSend(`invoice ${invoiceId}`, ['payment-connect', 'invoices']);
  // Several tabs may show this invoice, and the link back opens the first of them. They share the attempt.
  const attempt$ = useLastingValue<PaymentAttempt>(`payment of invoice ${invoiceId}`);
  const isAwaited$ = useLastingValue<boolean>(`booking of invoice ${invoiceId}`);
  const attempt = useObservable(attempt$);
  const isAwaited = useObservable(isAwaited$) === true;

  const canBePaid = invoice !== undefined && isPayable(invoice);
  const { kid = '' } = invoice ?? {};
  const ownPayments = useGetPaymentByKid(kid, {
    query: {
      enabled: canBePaid && invoice.userIsPayer,
      queryFn: ({ signal }) => readPayments(kid, signal),
      staleTime: 0,
      refetchInterval: attempt?.state === 'started' && bookingInterval,
    },
  });
  // The payments of an employer can't be read: the bill itself tells that it is paid, and until then the app knows.
  const isEmployers = canBePaid && !invoice.userIsPayer;
  const source = isEmployers ? record : ownPayments;
  const [employerPayments, setEmployerPayments] = usePreference('employerPayments');
  const payments = isEmployers ? findPayments(employerPayments, invoice) : ownPayments.data;
  const isFollowed = isEmployers && isAwaited && attempt?.state === 'started';
  // An earlier answer doesn't tell whether somebody has paid since.
  const isCurrent = source.isFetchedAfterMount && !source.error && !isFollowed;
  const state = invoice
    ? getPaymentState({ invoice, payments: isCurrent ? payments : undefined, attempt })
    : 'not payable';

  const noteReturn = useEffectEvent(() => {
    if (!invoice || hasPaid === undefined) return;
    const { remainingAmount } = attempt$.get() ?? invoice;
    attempt$.set({ state: hasPaid ? 'on its way' : 'cancelled', remainingAmount });
    if (hasPaid && isEmployers)
      setEmployerPayments((earlier) => [
        ...earlier.filter((payment) => payment.invoiceId !== invoiceId),
        { invoiceId, remainingAmount, paidAt: getCurrentDate() },
      ]);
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
    if (isBooked) return;
    const { state: attempted } = attempt$.get() ?? {};
    // The link back said that it is paid, but no payment has arrived. Those of an employer can't be read.
    const isLost = attempted === (invoice.userIsPayer ? 'on its way' : 'started');
    if (isLost) attempt$.set(undefined);
  });
  const isUnbooked = state === 'on its way' || state === 'paid';
  useEffect(() => {
    if (isUnbooked) void followBooking();
  }, [isUnbooked]);

  const readBill = useEffectEvent(() => {
    if (!isEmployers) return;
    // Whoever returns without the link may have paid as well.
    if (attempt$.get()?.state === 'started') void followBooking();
    else void refetchOnce(record);
  });
  useEffect(() => {
    if (isEmployers) readBill();
  }, [isEmployers]);
  useReturnToApp(() => readBill());

  const leave = useEffectEvent(() => {
    const attempted = attempt$.get()?.state;
    // Whoever opens the page again may have paid meanwhile. Of an employer's invoice only the bill tells.
    const mayBePaid = attempted === 'on its way' || (isEmployers && attempted === 'started');
    if (!mayBePaid && !attempt$.hasListeners()) attempt$.set(undefined);
  });
  useEffect(() => () => leave(), []);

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
    /** What tells whether the invoice is paid; missing where it can't be. */
    source: canBePaid
      ? {
          error: source.error,
          isFetching: source.isFetching || isFollowed,
          refetch: source.refetch,
        }
      : undefined,
  };
}
