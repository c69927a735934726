import { act, screen, waitFor } from '@testing-library/react';
import { formatLocaleDate, getCurrentDate } from '@/core/dates';
import type { ContentItem } from '@/framework/content/types';
import { controlOf, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import {
  makeCreditMemo,
  makeFixedInvoice,
  makeMobileInvoice,
} from '../../../../local/operator/people/build/invoice';
import { fromFixedTransactions, fromMobileTransactions } from '../model/mergeTransactions';
import { InvoiceOverviewScreen } from './InvoiceOverviewScreen';
import { makeInvoiceCard } from './makeInvoiceCard';
import { makeInvoiceMonthlySummaryCard } from './makeInvoiceMonthlySummaryCard';

const inDays = (days: number) => {
  const date = getCurrentDate();
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, 12);
};
const day = (days: number) => formatLocaleDate(inDays(days), 'en');
const receipt = { invoiceId: '5', invoiceDate: inDays(-9), amount: 99 };
const none = { invoices: [], creditMemos: [], vippsReceipts: [] };

const mobile = (days: number, facts = {}) =>
  fromMobileTransactions({
    ...none,
    invoices: [makeMobileInvoice('7', { amount: 1234.5, dueDate: inDays(days), ...facts })],
  });
const memo = (facts: object) =>
  fromMobileTransactions({
    ...none,
    creditMemos: [{ ...makeCreditMemo('7', 50, inDays(-9)), ...facts }],
  });
const fixed = (days: number, facts = {}) =>
  fromFixedTransactions([makeFixedInvoice(8, { amount: 400, dueDate: inDays(days), ...facts })]);

const textsOf = (item: ContentItem): string[] =>
  item.type === 'stack'
    ? item.props.slots.flatMap(({ blocks }) => blocks.flatMap(textsOf))
    : Object.entries(item.props ?? {}).flatMap(([name, text]) =>
        ['title', 'tagline', 'details', 'label'].includes(name) && text ? [String(text)] : [],
      );

const overdue = 'Invoice is overdue';
test.each([
  ['due today', mobile(0), 'Mobile', `Invoice due ${day(0)}`, '1 234,50 kr'],
  ['due yesterday', mobile(-1), 'Mobile', `Invoice due ${day(-1)}`, '1 234,50 kr', overdue],
  ['postponed', mobile(-1, { newDueDate: inDays(3) }), 'Mobile', `New due date: ${day(3)}`, '1 234,50 kr'],
  [
    'partly paid',
    mobile(1, { status: 'PARTIALLY_PAID', remainingAmount: 4 }),
    'Mobile',
    `Invoice due ${day(1)}`,
    '4,00 kr',
  ],
  [
    'paid',
    mobile(1, { status: 'CLOSED', remainingAmount: 0, paidDate: inDays(0) }),
    'Mobile',
    `Paid ${day(0)}`,
    '1 234,50 kr',
  ],
  [
    'of unknown status, which is listed as paid',
    mobile(-1, { status: 'UNKNOWN', remainingAmount: 4 }),
    'Mobile',
    `Invoice due ${day(-1)}`,
    '4,00 kr',
  ],
  ['with nothing left to pay', mobile(-1, { remainingAmount: 0 }), 'Mobile', '0,00 kr'],
  ['that gives money back', mobile(-1, { remainingAmount: -120 }), 'Mobile', '-120,00 kr'],
  ['paid by the employer', mobile(-1, { userIsPayer: false }), 'Mobile', 'Invoice number: 7', day(-1)],
  [
    'of a type without a name',
    mobile(1, { invoiceType: 'NEW' }),
    'Other',
    `Invoice due ${day(1)}`,
    '1 234,50 kr',
  ],
  [
    'of no known type and payer',
    mobile(1, { invoiceType: undefined, userIsPayer: undefined }),
    'Other',
    'Invoice number: 7',
    '1 234,50 kr',
  ],
  [
    'for TV, postponed',
    fixed(-5, { status: 'POSTPONED', newDueDate: inDays(-1) }),
    'Internet/TV (Postponed)',
    `New due date: ${day(-1)}`,
    '400,00 kr',
  ],
  ['an open memo', memo({}), 'Credit memo', 'Unsettled', '50,00 kr'],
  ['a memo in part', memo({ status: 'PARTIALLY_PAID' }), 'Credit memo', 'Partially settled', '50,00 kr'],
  ['a closed memo', memo({ status: 'CLOSED' }), 'Credit memo', 'Settled', '50,00 kr'],
  [
    'a memo with amounts as texts',
    memo({ status: 'CLOSED', originalAmount: '50.00', remainingAmount: '0.00' }),
    'Credit memo',
    'Settled',
    '50,00 kr',
  ],
  [
    'a memo for TV',
    fixed(1, { transactionType: 'CREDIT_NOTE', status: 'CREDITED', paidDate: inDays(0) }),
    'Credit memo Internet and TV',
    `Settled ${day(0)}`,
    '400,00 kr',
  ],
  [
    'a receipt',
    fromMobileTransactions({ ...none, vippsReceipts: [receipt] }),
    'Vipps receipt',
    'Paid with Vipps',
    '99,00 kr',
  ],
])('the card of an invoice: %s', (_, [item], ...expected) => {
  makeTestApp();
  expect(item && textsOf(makeInvoiceCard(item, { onPress: jest.fn() }))).toEqual(expected);
});

test.each([50, -50])('a month sums up what is paid, less a memo over %s, and lists each bill', (refund) => {
  const items = [
    ...memo({ status: 'CLOSED', originalAmount: refund }),
    ...mobile(1),
    ...mobile(1, { userIsPayer: false, invoiceId: '9' }),
    ...fixed(1, { originalAmount: '400' }),
    ...fixed(1, { transactionType: 'CREDIT_NOTE', originalAmount: refund }),
    ...fixed(1, { userIsPayer: false, invoiceId: 10 }),
    ...fixed(1, { userIsPayer: false, invoiceId: 10, transactionType: 'CREDIT_NOTE', originalAmount: 30 }),
    ...fromMobileTransactions({ ...none, vippsReceipts: [receipt] }),
  ];
  const make = (isExpanded: boolean, paid = items) =>
    makeInvoiceMonthlySummaryCard({
      title: 'May',
      onItemPress: jest.fn(),
      paidItems: paid,
      isExpanded,
      onToggle: jest.fn(),
    })[0];
  expect(make(false)?.props.slots).toHaveLength(1);
  const [header, ...rows] = make(true)?.props.slots ?? [];
  expect(header?.blocks.flatMap(textsOf)).toEqual(['May', '1 584,50 kr']);
  expect(new Set(rows.flatMap(({ blocks }) => blocks.map(({ key }) => key))).size).toBe(items.length);
  expect(make(false, items.slice(-1))?.props.slots[0]?.blocks.flatMap(textsOf)).toEqual(['May']);
});

const mobilePath = 'GET /invoices/v1/transactions';
const fixedPath = 'GET /fixed-invoice/v1/transactions';
const subscriptionsPath = 'GET /mobile-subscription/v1/';

test('bills that can’t be read are an error until a new try finds that there are none, as yet', async () => {
  const { answers, show } = makeTestApp({ [mobilePath]: none, [subscriptionsPath]: [] });
  const { unmount } = show(InvoiceOverviewScreen);
  await screen.findByText('Try again');
  await press('Business');
  await screen.findByText('Try again');
  expect(screen.queryByText('No invoices found')).toBeNull();
  answers[fixedPath] = [];
  await press('Try again');
  await screen.findByText('No invoices found');
  unmount();
  await comeBackAfter(90);
  answers[fixedPath] = [makeFixedInvoice(8, { amount: 400, dueDate: inDays(1) })];
  show(InvoiceOverviewScreen);
  expect(screen.queryByText('No invoices found')).toBeNull();
  await screen.findByText('Internet/TV');
});

test('the expenses from the company don’t vanish when the subscriptions can’t be read', async () => {
  const { answers, show, visits } = makeTestApp({ [mobilePath]: none, [fixedPath]: [] });
  show(InvoiceOverviewScreen);
  await screen.findByText('Expenses from the company');
  answers[subscriptionsPath] = [{ msisdn: '42000001', roles: [], invoiceControlVersion: 2 }];
  await press(/^Try again/);
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  await press('Expenses from the company');
  expect(visits).toHaveLength(1);
});

test('with bills in debt collection, which aren’t listed, the screen doesn’t say that there are none', async () => {
  const debt = makeMobileInvoice('7', { amount: 5, dueDate: inDays(-90), status: 'DEBT_COLLECTION_OPEN' });
  const { show } = makeTestApp({ [mobilePath]: { ...none, invoices: [debt] }, [fixedPath]: [] });
  show(InvoiceOverviewScreen);
  await screen.findByText('Nothing is here now');
  await press('Business');
  await screen.findByText('Nothing is here now');
  expect(screen.queryByText('No invoices found')).toBeNull();
});

test('unpaid invoices show at once, others when their month is opened; each opens its own screen', async () => {
  const partlyPaid = { status: 'PARTIALLY_PAID', remainingAmount: 2 } as const;
  const { navigation, requests, show, visits } = makeTestApp({
    [mobilePath]: {
      ...none,
      invoices: [
        makeMobileInvoice('7', { amount: 5, dueDate: inDays(1), ...partlyPaid }),
        makeMobileInvoice('6', { amount: 5, dueDate: new Date(2024, 3, 9), status: undefined }),
      ],
    },
    [fixedPath]: [
      makeFixedInvoice(8, { amount: 400, dueDate: new Date(2024, 4, 9), status: 'CLOSED' }),
      makeFixedInvoice(9, { amount: 30, dueDate: new Date(2024, 5, 9), transactionType: 'CREDIT_NOTE' }),
    ],
  });
  show(InvoiceOverviewScreen);
  await press('Mobile');
  await press('Credit memo Internet and TV');
  expect(screen.queryByText('Internet/TV')).toBeNull();
  await press('May 2024');
  expect(controlOf('May 2024').getAttribute('aria-expanded')).toBe('true');
  await press('Internet/TV');
  screen.getByText('April 2024');
  expect(visits).toEqual([
    ['MobileInvoiceDetails', { invoiceId: '7' }],
    ['CreditMemoDetailsScreen', { creditId: '9', memoType: 'ftvCreditMemo' }],
    ['FTVInvoiceDetails', { invoiceId: '8' }],
  ]);
  // Going back soon reads nothing again.
  requests.length = 0;
  for (const _ of [...visits]) await act(async () => navigation.goBack());
  expect(requests).toEqual([]);
});
