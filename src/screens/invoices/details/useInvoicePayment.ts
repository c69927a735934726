import { useEffect, useEffectEvent, useState } from 'react';
import { startPayment } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import type { StartedPayment } from '@/core/preferences/schema';
import { getString } from '@/core/texts/getString';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { now } from '@/platform/clock';
import { ask, NOTHING_SENT } from '@/screens/shared/sendNow';
import { useIsInView } from '@/screens/shared/useIsInView';
import { useSend } from '@/screens/shared/useSend';
import { getPaymentState, isPayable, mayBePaid } from '../model/payments/getPaymentState';
import { readPayments } from '../model/payments/invoicePayments';
import { useStartedPayments } from '../model/payments/useStartedPayments';
import { invoicesRoutes } from '../routes';
import { usePaymentState } from './usePaymentState';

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

/** Why there is no payment. */
export interface PaymentProblem {
  title: string;
  description: string;
  status: 'warning' | 'critical';
}

/** Pays an invoice on the payment page. */
export function useInvoicePayment(invoice: MobileInvoice, { hasPaid, onNoted }: Return) {
  const { invoiceId, remainingAmount = 0 } = invoice;
  const openLink = useTrustedLinkOpener();
  // Nothing changes before it is paid.
  const { isBusy, run } = useSend(`invoice ${invoiceId}`, []);
  const isInView = useIsInView();
  const [problem, setProblem] = useState<PaymentProblem>();
  const { start, update, end } = useStartedPayments();
  const { state, lastState, started, source, refetch, refetchBill } = usePaymentState(invoice);

  const remember = (progress: StartedPayment['progress'], amount = remainingAmount) =>
    start({
      kind: 'invoice',
      id: invoiceId,
      purchase: `invoice ${invoiceId}`,
      amount,
      progress,
      startedAt: now(),
    });

  const noteLink = useEffectEvent((isPaid: boolean) => {
    if (isPaid) remember('pending', started?.amount);
    // What is paid stays so when an earlier payment page, left open, is cancelled.
    else if (started?.progress !== 'pending' && started?.progress !== 'ended') {
      end(invoiceId);
      setProblem({ title: getString('generic_payment_canceled'), description: '', status: 'warning' });
    }
    onNoted();
  });
  useEffect(() => {
    if (hasPaid !== undefined) noteLink(hasPaid);
  }, [hasPaid]);

  // Customers may come back without the link, and the service may call a payment finished days before the bill shows it.
  const notePaid = useEffectEvent(() => update(invoiceId, { progress: 'pending' }));
  const isOnItsWay = state === 'on its way';
  useEffect(() => {
    if (isOnItsWay) notePaid();
  }, [isOnItsWay]);

  const pay = () => {
    if (!isPayable(invoice)) return;
    const refuse = ({ title, description }: Pick<PaymentProblem, 'title' | 'description'>) =>
      setProblem({ title, description, status: 'critical' });
    setProblem(undefined);
    run({
      send: async () => {
        // What the page shows may be older than a payment that was made just now.
        const payments = invoice.userIsPayer ? await readPayments(invoice.kid) : [];
        if (mayBePaid(getPaymentState({ invoice, payments, started }))) {
          void refetch();
          return NOTHING_SENT;
        }
        return ask(
          startPayment({
            amount: formatPaymentAmount(invoice.remainingAmount),
            kid: invoice.kid,
            paymentDescription: getString('usage_recurring_mobile_subscription_subtitle'),
            cancelRedirect: makeReturnLink(invoiceId, 'false'),
            successRedirect: makeReturnLink(invoiceId, 'true'),
          }),
        );
      },
      onSuccess: ({ paymentPage }) => {
        // Who has left the invoice may be looking at another one.
        if (!isInView()) return;
        if (!paymentPage) {
          refuse({ title: getString('generic_error'), description: getString('generic_error_message') });
          return;
        }
        remember('open');
        openLink(paymentPage, { isPrivate: true });
      },
      onFailure: (refusal) => {
        refuse(refusal);
        // Less may be left to pay than the page shows.
        void refetchBill();
      },
    });
  };

  // A bill may show a payment only days later, and mustn't read "Unpaid" while the payments are read again. Their last
  // answer tells whether it came to nothing.
  const wasPaid = started?.progress === 'ended' && started.amount === remainingAmount && mayBePaid(lastState);
  const isAwaited = state === 'unknown' && wasPaid && !source?.error;
  return { state: isAwaited ? 'on its way' : state, problem, isBusy, pay, source, refetch };
}
