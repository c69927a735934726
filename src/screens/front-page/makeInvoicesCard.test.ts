import { currentLanguage$ } from '@/core/texts/getString';
import { fromFixedTransactions, fromMobileTransactions } from '@/screens/invoices/model/mergeTransactions';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { makeFixedInvoice, makeMobileInvoice } from '../../../local/operator/people/build/invoice';
import { makeInvoicesCard } from './makeInvoicesCard';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 9, 10, 23) });
  currentLanguage$.set('en');
});
afterEach(() => jest.useRealTimers());

const inDays = (days: number) => new Date(2024, 9, 10 + days);
const mobile = (days: number, facts = {}) =>
  fromMobileTransactions({
    invoices: [makeMobileInvoice('1', { amount: 1, dueDate: inDays(days), ...facts })],
    creditMemos: [],
    vippsReceipts: [],
  });
const postponed = (days: number) =>
  fromFixedTransactions([makeFixedInvoice(2, { amount: 1, dueDate: inDays(days), status: 'POSTPONED' })]);

const { say } = checkNone([makeQueryState([])]);
const linesOf = (card: ReturnType<typeof makeInvoicesCard>) =>
  card.props.slots[0]?.blocks.map(({ props = {} }) => {
    const { tagline, details, state } = props as Record<string, unknown>;
    return tagline ?? (details && `${details} (${state})`);
  });

test.each([
  [[], 'No unpaid invoices', undefined],
  [[0], '1 unpaid', '1 Due today (info)'],
  [[1, 0, 0], '3 unpaid invoices', '2 Due today (warning)'],
  [[1, 1, -1], '3 unpaid invoices', '1 Overdue yesterday (critical)'],
  [[20, 1], '2 unpaid invoices', '1 Due tomorrow (warning)'],
  [[-5, 9], '2 unpaid invoices', 'Overdue by 5 days (info)'],
  [[3], '1 unpaid', 'Due in 3 days (info)'],
])('invoices due in %j days', (days, tagline, details) => {
  expect(
    linesOf(
      makeInvoicesCard(
        days.flatMap((day) => mobile(day)),
        jest.fn(),
        say,
        true,
      ),
    ),
  ).toEqual([tagline, details]);
});

test('a postponed invoice in front names no day', () => {
  const card = makeInvoicesCard([...postponed(10), ...mobile(3)], jest.fn(), say, true);
  expect(linesOf(card)).toEqual(['2 unpaid invoices', undefined]);
});

test('a postponed invoice is due on its new date', () => {
  const invoices = mobile(-1, { newDueDate: inDays(1) });
  expect(linesOf(makeInvoicesCard(invoices, jest.fn(), say, true))).toEqual([
    '1 unpaid',
    '1 Due tomorrow (warning)',
  ]);
});

test('an invoice that gives money back leaves the due date to the next one', () => {
  const invoices = [...mobile(9, { remainingAmount: -50 }), ...mobile(3)];
  expect(linesOf(makeInvoicesCard(invoices, jest.fn(), say, true))).toEqual([
    '2 unpaid invoices',
    'Due in 3 days (info)',
  ]);
});

test('loads as a skeleton, or in words where there are none', () => {
  const make = (hasSkeletons: boolean) => makeInvoicesCard([], jest.fn(), undefined, hasSkeletons);
  expect(linesOf(make(false))).toEqual(['Loading...', undefined]);
  expect([make(true).props.isLoading, make(false).props.isLoading]).toEqual([true, undefined]);
});
