import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { startPayment, useGetPaymentByKid } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { useSend } from '@/screens/shared/useSend';
import { invoicesRoutes } from '../routes';
import {
  awaitBooking,
  bookingInterval,
  bookings$,
  getLatestPayment,
  getUnbookedStatus,
  isPayable,
} from './bookings';

interface StartedPayment {
  invoiceId: string;
  /** When the latest payment before this one began. */
  after: number;
}

/** The payment whose page is open. The way back leads to the first tab, and the tab that was left has to know. */
const started$ = valueHolder<StartedPayment | undefined>(undefined);

const makeReturnLink = (invoiceId: string, paymentSuccess: 'true' | 'false') =>
  deepLinkPrefix +
  invoicesRoutes.MobileInvoiceDetails.path.replace(':invoiceId', invoiceId) +
  encodeQuery({ paymentSuccess });

const formatPaymentAmount = (amount: number) => `NOK ${amount.toFixed(2)}`;

/**
 * Pays an invoice on the payment page and follows what becomes of it. `hasPaid` is what the link back tells, and
 * `forgetReturn` is called when a new payment begins.
 */
export function useInvoicePayment(
  invoice: MobileInvoice | undefined,
  hasPaid: boolean | undefined,
  forgetReturn: () => void,
) {
  const queryClient = useQueryClient();
  const openLink = useTrustedLinkOpener();
  const { isBusy, run } = useSend(['payment-connect']);
  const [failure, setFailure] = useState<{ title: string; description: string }>();
  const started = useObservable(started$);
  const booking = useObservable(bookings$)[invoice?.invoiceId ?? ''];
  const isFollowed = started !== undefined && started.invoiceId === invoice?.invoiceId;

  const canBePaid = invoice !== undefined && isPayable(invoice);
  const payments = useGetPaymentByKid(invoice?.kid, {
    query: {
      enabled: canBePaid && invoice.userIsPayer,
      staleTime: 0,
      select: getLatestPayment,
      refetchInterval: isFollowed && bookingInterval,
    },
  });
  const latest = payments.data;
  const own = isFollowed && Number(latest?.startTime ?? 0) > started.after ? latest : undefined;
  const unbooked = invoice && getUnbookedStatus(invoice, latest, booking);

  const follow = useEffectEvent(() => {
    if (invoice) void awaitBooking(queryClient, invoice);
  });
  const isUnderWay = latest?.status === 'IN_PROGRESS' || own?.status === 'CLOSED';
  // Returning twice with the same outcome only changes the focus, so the effect depends on it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if ((isFocused && hasPaid !== undefined) || isUnderWay) started$.set(undefined);
    if (canBePaid && (hasPaid || isUnderWay)) follow();
  }, [hasPaid, isUnderWay, canBePaid, isFocused]);
  const invoiceId = invoice?.invoiceId;
  useEffect(
    () => () => {
      if (started$.get()?.invoiceId === invoiceId) started$.set(undefined);
    },
    [invoiceId],
  );

  const pay = ({ invoiceId, kid = '', remainingAmount }: MobileInvoice) => {
    setFailure(undefined);
    forgetReturn();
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
          setFailure({
            title: getString('generic_error'),
            description: getString('generic_error_message'),
          });
          return;
        }
        started$.set({ invoiceId, after: Number(latest?.startTime ?? 0) });
        openLink(paymentPage, { isPrivate: true });
      },
      onFailure: setFailure,
    });
  };

  return {
    /** Takes the place of the invoice's own status. */
    status: unbooked ?? (isFollowed ? (own?.status ?? 'STARTED') : undefined),
    /** The money is on its way: what can be done with an open invoice can't be done now. */
    isUnbooked: unbooked !== undefined,
    failure,
    isBusy,
    pay: canBePaid && !unbooked ? () => pay(invoice) : undefined,
    refetch: payments.refetch,
  };
}
