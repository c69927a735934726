import { subWeeks } from 'date-fns';
import { later } from '../api/later';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import { askForPayment, findPayment, whenSettled } from '../payments';
import type { PersonData } from '../people/PersonData';

/** Somebody went to the payment page for an invoice. */
export interface InvoicePayment {
  kid: string;
  paymentId: string;
  startTime: Date;
  isBooked: boolean;
}

const findInvoice = ({ mobileInvoices }: PersonData, wanted: string) =>
  mobileInvoices.invoices.find(({ kid }) => kid === wanted);

/** Seconds until the money is with the operator. */
const bookingTime = 6;
const book = later('bookInvoicePayment', (customer, paymentId: string) => {
  const payment = customer.invoicePayments.find((started) => started.paymentId === paymentId);
  const invoice = payment && findInvoice(customer, payment.kid);
  const amount = findPayment(customer, paymentId)?.amount ?? 0;
  if (!invoice) return;
  payment.isBooked = true;
  invoice.remainingAmount = Math.max(invoice.remainingAmount - amount, 0);
  invoice.canBeDeferred = false;
  if (invoice.remainingAmount) invoice.status = 'PARTIALLY_PAID';
  else Object.assign(invoice, { status: 'CLOSED', paidDate: new Date() });
});

whenSettled('invoice', (customer, { id, outcome }) => {
  if (outcome === 'paid') book(bookingTime, customer, id);
});

on('startPayment', ({ customer, body }) => {
  const invoice = findInvoice(customer, body.kid);
  if (!invoice) throw notFound(`An invoice with the reference ${body.kid}`);
  const amount = Number(/^NOK (\d+\.\d\d)$/.exec(body.amount)?.[1]);
  if (!amount) throw refuse(400, 400, `"${body.amount}" is not an amount`);
  // A payment that takes longer than a week got lost.
  const open = customer.invoicePayments.filter(
    ({ kid, isBooked, startTime }) => kid === body.kid && !isBooked && subWeeks(new Date(), 1) < startTime,
  );
  const isPaid = open.some(({ paymentId }) => findPayment(customer, paymentId)?.outcome === 'paid');
  if (isPaid || amount > invoice.remainingAmount)
    throw refuse(409, 409, 'The invoice is paid already, or less remains than this amount');
  // A payment begun earlier must not be paid as well.
  for (const { paymentId } of open) {
    const earlier = findPayment(customer, paymentId);
    if (earlier) earlier.outcome = 'cancelled';
  }
  const { payment, page } = askForPayment(customer, {
    purpose: 'invoice',
    title: body.paymentDescription,
    amount,
    paidLink: body.successRedirect,
    cancelledLink: body.cancelRedirect,
  });
  customer.invoicePayments.push({
    kid: body.kid,
    paymentId: payment.id,
    startTime: new Date(),
    isBooked: false,
  });
  return { transactionId: payment.id, paymentPage: page };
});

/** Payments that were given up are no payments. */
on('getPaymentByKid', ({ customer, params }) =>
  customer.invoicePayments.flatMap(({ kid, paymentId, startTime, isBooked }) => {
    const outcome = findPayment(customer, paymentId)?.outcome;
    if (kid !== params.kid || outcome === 'cancelled') return [];
    return [{ startTime, status: isBooked ? 'CLOSED' : outcome ? 'IN_PROGRESS' : 'STARTED' }];
  }),
);
