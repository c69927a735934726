import { subMinutes } from 'date-fns';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import type { Freshness } from '@/core/cache/freshness';
import { getCurrentDate } from '@/core/dates';
import type { StartedPayment } from '@/core/preferences/schema';
import { makeMobileInvoice, paid } from '../../../../local/operator/people/build/invoice';
import { getInvoiceState, type InvoiceState } from './getInvoiceState';

const dueDate = new Date(2030, 4, 9);
const invoice = makeMobileInvoice('7', { amount: 1234.5, originalAmount: 2000, dueDate });
const payment = (status: string, minutesAgo = 1): InvoicePayment => ({
  status,
  startTime: subMinutes(getCurrentDate(), minutesAgo),
});
const day = 24 * 60;

type Started = Pick<StartedPayment, 'progress' | 'amount'>;
const begun = (progress: Started['progress'], amount = 1234.5): Started => ({ progress, amount });
const none: InvoicePayment[] = [];
const open = payment('STARTED');
const closed = payment('CLOSED');
const employers = { userIsPayer: false };

interface Known {
  payments?: InvoicePayment[];
  freshness?: Freshness;
  started?: Started;
  facts?: object;
}

test.each<[string, InvoiceState, Known]>([
  ['its payments haven’t been read', 'unknown', {}],
  ['nobody has paid', 'to pay', { payments: none }],
  ['its payment page was opened on another device', 'to pay', { payments: [open] }],
  ['its payment page was opened on this device', 'started', { payments: [open], started: begun('open') }],
  [
    'a payment is in progress after a finished one',
    'on its way',
    { payments: [payment('CLOSED', 90), payment('IN_PROGRESS', 5)] },
  ],
  [
    'its payment page was opened again while a payment is in progress',
    'on its way',
    { payments: [payment('IN_PROGRESS', 5), open] },
  ],
  [
    'a payment without a start time is in progress',
    'on its way',
    { payments: [{ status: 'IN_PROGRESS' } as never] },
  ],
  [
    'a payment has been in progress for 3 days',
    'on its way',
    { payments: [payment('IN_PROGRESS', 3 * day)] },
  ],
  ['a payment has been in progress for 40 days', 'to pay', { payments: [payment('IN_PROGRESS', 40 * day)] }],
  [
    'the link back says “paid” before the service lists the payment',
    'on its way',
    { payments: none, started: begun('pending') },
  ],
  ['the link back says “paid” before the payments are read', 'on its way', { started: begun('pending') }],
  [
    'it is an employer’s and its payment page was opened',
    'unanswered',
    { started: begun('open'), facts: employers },
  ],
  [
    'it is an employer’s and less remains than when its payment page was opened',
    'to pay',
    { payments: none, started: begun('open', 2000), facts: employers },
  ],
  [
    'it is an employer’s and doesn’t show yet that it was paid',
    'on its way',
    { payments: none, started: begun('ended'), facts: employers },
  ],
  [
    'the service still lists no payment a minute after the link back said “paid”',
    'to pay',
    { payments: none, started: begun('ended') },
  ],
  [
    'a finished payment may be the one that was made on this device',
    'on its way',
    { payments: [payment('CLOSED', 120)], started: begun('ended') },
  ],
  [
    'the payment that was made on this device has an unknown status',
    'on its way',
    { payments: [payment('COMPLETED', 120)], started: begun('ended') },
  ],
  [
    'the customer came back without the link, and the payment is listed as a sale',
    'paid',
    { payments: [payment('SALE')], started: begun('open') },
  ],
  [
    'the payment that was made on this device has failed',
    'to pay',
    { payments: [payment('SALE_FAILED', 5)], started: begun('ended') },
  ],
  [
    'the payment that was made on this device is listed as open',
    'to pay',
    { payments: [payment('OPEN', 5)], started: begun('ended') },
  ],
  [
    'the link back says “paid”, but only an older payment is listed',
    'on its way',
    { payments: [payment('CLOSED', 90)], started: begun('pending') },
  ],
  [
    'a payment that was started on this device has just finished',
    'paid',
    { payments: [closed], started: begun('open') },
  ],
  ['a payment that this device doesn’t remember has just finished', 'paid', { payments: [closed] }],
  [
    'all of it was paid 3 days ago, and another payment was started since',
    'paid',
    { payments: [payment('CLOSED', 3 * day), open], facts: { originalAmount: 1234.5 } },
  ],
  ['a part of it was paid 2 hours ago', 'to pay', { payments: [payment('CLOSED', 120)] }],
  [
    'it was paid on this device, and its payments are read for the first time',
    'on its way',
    { freshness: 'reading', started: begun('ended') },
  ],
  [
    'it was paid on this device, and its payments can’t be read',
    'unknown',
    { payments: [closed], freshness: 'unread', started: begun('ended') },
  ],
  [
    'its payments are read again, and the last time the one that was made on this device had failed',
    'unknown',
    { payments: [payment('SALE_FAILED', 5)], freshness: 'reading', started: begun('ended') },
  ],
  [
    'its payments are read again, and the last time nobody had paid',
    'unknown',
    { payments: none, freshness: 'reading' },
  ],
  [
    'its own status says that it is paid',
    'not payable',
    { payments: [payment('IN_PROGRESS')], facts: paid({ dueDate }) },
  ],
  ['it has no reference number', 'not payable', { payments: none, facts: { kid: undefined } }],
  ['it has no amount', 'not payable', { payments: none, facts: { remainingAmount: undefined } }],
  ['it gives money back', 'not payable', { payments: none, facts: { remainingAmount: -120 } }],
  ['a debt collector has it', 'not payable', { payments: none, facts: { status: 'DEBT_COLLECTION_OPEN' } }],
])('when %s, an invoice is “%s”', (_, state, { facts, ...known }) => {
  expect(getInvoiceState({ invoice: { ...invoice, ...facts }, payments: undefined, ...known })).toBe(state);
});
