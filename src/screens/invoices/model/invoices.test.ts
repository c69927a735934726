import type { FixedTransaction } from '@/api-client/services/fixed-invoice/types';
import type { MobileTransactions } from '@/api-client/services/invoices-v1/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { people } from '../../../../local/operator/people';
import {
  makeCreditMemo,
  makeFixedInvoice,
  makeMobileInvoice,
} from '../../../../local/operator/people/build/invoice';
import { getInvoicesDueInDays, getInvoicesOverdue } from './dueCounts';
import { invoiceStatusToText, invoiceTypeToTitles } from './invoiceTexts';
import {
  findTransaction,
  fromFixedTransactions,
  fromMobileTransactions,
  getUnpaid,
  groupByMonth,
} from './mergeTransactions';

const at = (month: number, day: number, hour = 12) => new Date(2024, month - 1, day, hour);
const merge = (mobile: Partial<MobileTransactions>, fixed: FixedTransaction[] = []) =>
  groupByMonth([
    ...fromMobileTransactions({ invoices: [], creditMemos: [], vippsReceipts: [], ...mobile }),
    ...fromFixedTransactions(fixed),
  ]);
const mobileInvoice = (invoiceId: string, dueDate: Date, facts = {}) =>
  makeMobileInvoice(invoiceId, { amount: 100, dueDate, ...facts });
const fixedInvoice = (invoiceId: number, dueDate: Date, facts = {}) =>
  makeFixedInvoice(invoiceId, { amount: 100, dueDate, ...facts });

beforeEach(() => {
  jest.useFakeTimers({ now: at(10, 10, 23) });
  currentLanguage$.set('en');
});
afterEach(() => jest.useRealTimers());

test('lists each bill once, the newest month first and, in each month, mobile before internet and TV', () => {
  const months = merge(
    {
      invoices: [
        mobileInvoice('old', at(8, 31)),
        mobileInvoice('late', at(10, 30)),
        mobileInvoice('late', at(10, 30)),
        mobileInvoice('early', at(10, 1, 0)),
      ],
      creditMemos: [makeCreditMemo('memo', 50, at(10, 20))],
      vippsReceipts: [{ invoiceId: 'receipt', invoiceDate: at(10, 31, 23), amount: 99 }],
    },
    [
      fixedInvoice(1, at(9, 5)),
      fixedInvoice(2, at(10, 2), { transactionType: 'CREDIT_NOTE' }),
      // Without any date, as if it were new.
      fixedInvoice(3, at(1, 1), { dueDate: undefined, invoiceDate: undefined }),
      fixedInvoice(4, at(1, 1), { dueDate: undefined, invoiceDate: at(9, 6).toString() }),
    ],
  );
  expect([...months].map(([month, records]) => [month, records.map((record) => record.invoiceId)])).toEqual([
    [at(10, 1, 0).getTime(), ['memo', 'receipt', 'late', 'early', '2', '3']],
    [at(9, 1, 0).getTime(), ['1', '4']],
    [at(8, 1, 0).getTime(), ['old']],
  ]);
});

test.each([
  ['OPEN', true, true],
  ['PARTIALLY_PAID', true, false],
  ['POSTPONED', false, true],
  ['CLOSED', false, false],
  ['DEBT_COLLECTION_OPEN', false, false],
])('%s: a mobile invoice is unpaid: %s, one for internet and TV: %s', (status, mobile, fixed) => {
  const due = at(10, 1);
  const unpaid = getUnpaid(
    merge({ invoices: [mobileInvoice('1', due, { status })], creditMemos: [makeCreditMemo('2', 1, due)] }, [
      fixedInvoice(3, due, { status }),
      fixedInvoice(4, due, { status, transactionType: 'CREDIT_NOTE' }),
    ]),
  );
  expect(unpaid.map(({ internalType }) => internalType)).toEqual([
    ...(mobile ? ['invoice'] : []),
    ...(fixed ? ['ftvInvoice'] : []),
  ]);
});

test.each([
  ['late today', { dueDate: at(10, 10, 23) }, 0],
  ['early today', { dueDate: at(10, 10, 0) }, 0],
  ['tomorrow, in an hour', { dueDate: at(10, 11, 0) }, 1],
  ['yesterday', { dueDate: at(10, 9, 23) }, -1],
  ['after summer time has ended', { dueDate: at(11, 9, 0) }, 30],
  ['postponed to tomorrow', { dueDate: at(9, 1), newDueDate: at(10, 11) }, 1],
  ['postponed to yesterday', { dueDate: at(9, 1), newDueDate: at(10, 9) }, -1],
])('due %s', (_, dates, days) => {
  const asText = Object.fromEntries(Object.entries(dates).map(([key, date]) => [key, date.toString()]));
  const invoices = [
    ...fromMobileTransactions({
      invoices: [
        mobileInvoice('1', at(1, 1), dates),
        mobileInvoice('5', at(1, 1), { ...dates, remainingAmount: -100 }),
        mobileInvoice('6', at(1, 1), { ...dates, remainingAmount: 0 }),
        mobileInvoice('7', at(1, 1), { ...dates, userIsPayer: false }),
      ],
      creditMemos: [{ ...makeCreditMemo('2', 1, at(1, 1)), ...dates }],
      vippsReceipts: [],
    }),
    ...fromFixedTransactions([fixedInvoice(3, at(1, 1), dates), fixedInvoice(4, at(1, 1), asText)]),
  ];
  expect(getInvoicesDueInDays(invoices, days)).toBe(3);
  expect(getInvoicesDueInDays(invoices, days + 1)).toBe(0);
  expect(getInvoicesOverdue(invoices)).toBe(days < 0 ? 3 : 0);
});

test('finds an invoice before a receipt, and a receipt before a credit memo of the same id', () => {
  const transactions: MobileTransactions = {
    creditMemos: ['a', 'b', 'c'].map((id) => makeCreditMemo(id, 1, at(1, 1))),
    vippsReceipts: ['a', 'b'].map((invoiceId) => ({ invoiceId, invoiceDate: at(1, 1), amount: 1 })),
    invoices: [mobileInvoice('a', at(1, 1))],
  };
  expect(
    ['a', 'b', 'c', 'd', undefined].map((id) => findTransaction(transactions, id)?.internalType),
  ).toEqual(['invoice', 'vippsReceipt', 'creditMemo', undefined, undefined]);
});

test.each([
  ['CLOSED', 'Paid', 'Paid May 1, 2024'],
  ['OPEN', 'Unpaid', 'Unpaid'],
  ['POSTPONED', 'Postponed', 'Postponed'],
  ['DEBT_COLLECTION_CLOSED', 'Sent to debt collection', 'Sent to debt collection'],
  ['CREDITED', 'Unknown', 'Unknown'],
  [undefined, 'Unknown', 'Unknown'],
])('status %s reads "%s", with a date of payment "%s"', (status, text, textWithDate) => {
  expect(invoiceStatusToText(status)).toBe(text);
  expect(invoiceStatusToText(status, at(5, 1))).toBe(textWithDate);
});

test('either name of internet and TV has its title, in the current language', () => {
  currentLanguage$.set('nb');
  expect(['FTV', 'ZUV', 'MOBILE', 'NEW'].map((type) => invoiceTypeToTitles[type]?.())).toEqual([
    'Internett/TV',
    'Internett/TV',
    'Mobil',
    undefined,
  ]);
});

test.each([
  ['nora', 5, 1, 1],
  ['sander', 0, 0, 0],
  ['amina', 1, 0, 0],
  ['arne', 4, 1, 0],
  ['ingrid', 1, 1, 0],
  ['tuva', 0, 0, 0],
  ['mikkel', 0, 0, 0],
])('%s has %s unpaid invoices, %s of them overdue and %s due today', (id, unpaid, overdue, today) => {
  const data = people.find((person) => person.id === id)?.makeData();
  const invoices = getUnpaid(merge({ ...data?.mobileInvoices }, data?.fixedInvoices));
  expect([invoices.length, getInvoicesOverdue(invoices), getInvoicesDueInDays(invoices, 0)]).toEqual([
    unpaid,
    overdue,
    today,
  ]);
});
