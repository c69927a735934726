import { useEffect, useEffectEvent, useState } from 'react';
import { startPayment } from '@/api-client';
import type { MobileInvoice } from '@/api-client/services/invoices-v1/types';
import { getString } from '@/core/texts/getString';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { useStartedPayments } from '@/screens/payments/model/useStartedPayments';
import { ask, NOTHING_SENT } from '@/screens/shared/changing/sendNow';
import { useIsInView } from '@/screens/shared/changing/useIsInView';
import { useSend } from '@/screens/shared/changing/useSend';
import { getInvoiceState, isPayable, mayBePaid } from '../model/getInvoiceState';
import { readPayments } from '../model/invoicePayments';
import { invoicesRoutes } from '../routes';
import { useInvoiceState } from './useInvoiceState';

const makeReturnLink = (invoiceId: string, paymentSuccess: 'true' | 'false') =>
  deepLinkPrefix +
  invoicesRoutes.MobileInvoiceDetails.path.replace(':invoiceId', invoiceId) +
  encodeQuery({ paymentSuccess });

const formatPaymentAmount = (amount: number) => `NOK ${amount.toFixed(2)}`;

interface LinkBack {
  /** What the link back from the payment page says; missing where the customer has come another way. */
  hasPaid: boolean | undefined;
  /** Removes that from the screen's parameters, so that it counts only once. */
  onNoted: () => void;
}

/** Why there is no payment. */
export interface PaymentProblem {
  title: string;
  description: string;
  status: 'warning' | 'critical';
}

/** Pays an invoice on the payment page, and tells whether it is paid. */
export function useInvoicePayment(invoice: MobileInvoice, { hasPaid, onNoted }: LinkBack) {
  const { invoiceId, remainingAmount = 0 } = invoice;
  const openLink = useTrustedLinkOpener();
  // Nothing changes before it is paid.
  const { isBusy, run } = useSend(`invoice ${invoiceId}`, []);
  const isInView = useIsInView();
  const [problem, setProblem] = useState<PaymentProblem>();
  const { find, start, record } = useStartedPayments();
  const { state, isCurrent, started, source, refetch, refetchBill } = useInvoiceState(invoice);

  const purchase = `invoice ${invoiceId}`;
  const makePayment = (amount = remainingAmount) =>
    ({ kind: 'invoice', id: invoiceId, purchase, amount }) as const;

  const noteLink = useEffectEvent((isPaid: boolean) => {
    if (isPaid) {
      // The week for which a paid one is remembered begins now, also where the app has forgotten that it was started.
      start(makePayment(started?.amount), 'link back: paid');
    } else {
      record(invoiceId, 'link back: cancelled');
      if (!find(purchase))
        setProblem({ title: getString('generic_payment_canceled'), description: '', status: 'warning' });
    }
    onNoted();
  });
  useEffect(() => {
    if (hasPaid !== undefined) noteLink(hasPaid);
  }, [hasPaid]);

  // The service may call a payment finished days before the invoice shows it, and after a minute nobody else asks.
  const notePending = useEffectEvent(() => record(invoiceId, 'read: pending'));
  const isOnItsWay = isCurrent && state === 'on its way';
  useEffect(() => {
    if (isOnItsWay) notePending();
  }, [isOnItsWay]);

  const pay = () => {
    if (!isPayable(invoice)) return;
    const refuse = ({ title, description }: Pick<PaymentProblem, 'title' | 'description'>) =>
      setProblem({ title, description, status: 'critical' });
    setProblem(undefined);
    run({
      send: async () => {
        // The invoice may have been paid since the page was drawn.
        const payments = invoice.userIsPayer ? await readPayments(invoice.kid) : [];
        if (mayBePaid(getInvoiceState({ invoice, payments, started }))) {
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
        // Customers who have left the invoice may be looking at another one.
        if (!isInView()) return;
        if (!paymentPage) {
          refuse({ title: getString('generic_error'), description: getString('generic_error_message') });
          return;
        }
        start(makePayment(), 'payment page opened');
        openLink(paymentPage, { isPrivate: true });
      },
      onFailure: (refusal) => {
        refuse(refusal);
        // The service may have refused because less is left to pay than the page shows.
        void refetchBill();
      },
    });
  };

  return { state, problem, isBusy, pay, source, refetch };
}
