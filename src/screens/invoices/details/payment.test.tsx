import { act, screen, waitFor } from '@testing-library/react';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { makeMobileInvoice, paid } from '../../../../local/operator/people/build/invoice';
import { getLatestPayment, getUnbookedStatus } from './bookings';
import { MobileInvoiceDetailsScreen } from './MobileInvoiceDetailsScreen';

const dueDate = new Date(2030, 4, 9);
const invoice = makeMobileInvoice('7', { amount: 1234.5, dueDate, canBeDeferred: true });
const ago = (minutes: number) => new Date(getCurrentDate().getTime() - minutes * 60_000);
const payment = (status: string, minutes = 1): InvoicePayment => ({ status, startTime: ago(minutes) });

const awaited = { remainingAmount: 1234.5, isAwaited: true };
test.each([
  ['nobody has paid', [], undefined, undefined],
  ['the page is open', [payment('STARTED')], undefined, undefined],
  ['money is on its way', [payment('CLOSED', 90), payment('IN_PROGRESS')], undefined, 'IN_PROGRESS'],
  ['the customer is back before the payment is known', [], awaited, 'IN_PROGRESS'],
  ['only an older payment is known', [payment('CLOSED', 90)], awaited, 'IN_PROGRESS'],
  ['the payment is ahead of the invoice', [payment('CLOSED')], { ...awaited, isAwaited: false }, 'CLOSED'],
  ['nothing came of it', [], { ...awaited, isAwaited: false }, undefined],
  ['the invoice has changed', [payment('CLOSED')], { ...awaited, remainingAmount: 2000 }, undefined],
])('what is known of a payment before its invoice tells: %s', (_, payments, booking, expected) => {
  expect(getUnbookedStatus(invoice, getLatestPayment(payments), booking)).toBe(expected);
  expect(getUnbookedStatus({ ...invoice, ...paid({ dueDate }) }, getLatestPayment(payments), booking)).toBe(
    undefined,
  );
});

const bills = 'GET /invoices/v1/transactions';
const payments = `GET /payment-connect/v1/transactions/kids/${invoice.kid}` as const;
const start = 'POST /payment-connect/v1/transactions';
const page = 'https://pay.example/1';
const answerWith = (facts = {}) => ({
  [bills]: { invoices: [{ ...invoice, ...facts }], creditMemos: [], vippsReceipts: [] },
  [payments]: [],
  [start]: { transactionId: 't', paymentPage: page },
});

test('a payment starts once, is cancelled, begins anew and is followed until the invoice is paid', async () => {
  const { answers, navigation, show, visits, writes } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  const returnWith = (paymentSuccess: boolean) =>
    act(async () => navigation.setParams({ paymentSuccess } as never));
  await press('Pay invoice', 2);
  await waitFor(() => expect(visits).toContainEqual([page]));
  const back = 'dozezizuvar://invoice/7/details?paymentSuccess=';
  expect(writes).toEqual([
    [
      start,
      {
        amount: 'NOK 1234.50',
        kid: invoice.kid,
        paymentDescription: 'Mobile subscription',
        cancelRedirect: `${back}false`,
        successRedirect: `${back}true`,
      },
    ],
  ]);
  await screen.findByText('Started');

  await returnWith(false);
  await screen.findByText('Payment canceled');
  await screen.findByText('Unpaid');
  answers[start] = refuse(503, { description: 'No payments today' });
  await press('Pay invoice');
  await screen.findByText('No payments today');
  expect(screen.queryByText('Payment canceled')).toBeNull();

  answers[payments] = [payment('IN_PROGRESS')];
  await returnWith(true);
  await screen.findByText('In progress...');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByText('Postpone payment')).toBeNull();
  Object.assign(answers, answerWith({ status: 'CLOSED', remainingAmount: 0 }));
  await screen.findByText('Paid');
  expect(writes).toHaveLength(2);
}, 20_000);

test('a payment that is under way is known without a way back', async () => {
  const { show } = makeTestApp({ ...answerWith(), [payments]: [payment('IN_PROGRESS', 300)] });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('In progress...');
  expect(screen.queryByText('Pay invoice')).toBeNull();
});
