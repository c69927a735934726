import { QueryClient } from '@tanstack/react-query';
import { millisecondsInHour, millisecondsInMinute } from 'date-fns/constants';
import type { QueryState } from '@/core/cache/freshness';
import { refetchInThisTab } from '@/core/cache/refetchAfterChange';
import { makeQueryState } from '../testing/makeQueryState';
import { checkNone } from './checkNone';

const now = Date.now();
const answer: QueryState = makeQueryState([]);
const recent: QueryState = { ...answer, dataUpdatedAt: now - 5 * millisecondsInMinute };
const old: QueryState = { ...answer, dataUpdatedAt: now - millisecondsInHour };
const beingRead = { isFetching: true };
const failed = { isSuccess: false, failureCount: 1, error: new Error('Refused') };
const offline = { failureCount: 1, failureReason: new Error('No network') };
const never: QueryState = { ...answer, isSuccess: false, dataUpdatedAt: 0 };

afterEach(() => jest.useRealTimers());

test.each<[string, QueryState[], state: string, goodNews?: string]>([
  ['read just now', [answer], 'current'],
  ['read lately, and being read again', [{ ...recent, ...beingRead }], 'current'],
  ['read lately, but not again', [{ ...recent, ...failed }], 'unread'],
  ['from an earlier visit, and being read again', [answer, { ...old, ...beingRead }], 'reading'],
  ['from an earlier visit, and not read again', [answer, { ...old, ...failed }], 'unread'],
  ['asked again after a failure', [{ ...recent, ...failed, ...beingRead }], 'reading'],
  [
    'that never came, while it is asked for again in the background',
    [{ ...never, ...failed, ...beingRead }],
    'unread',
    'reading',
  ],
  ['from an earlier visit, without a network', [{ ...old, ...offline }], 'unread'],
  ['old, but nobody reads it again', [old], 'current', 'reading'],
  ['on its way for the first time', [{ ...never, ...beingRead }], 'reading'],
  ['not asked yet', [never], 'reading', 'unread'],
])('whether there is none in an answer %s', (_, answers, state, goodNews = state) => {
  const none = checkNone(answers);
  expect([none.state, !!none.say]).toEqual([state, state === 'current']);
  expect(checkNone(answers, { isGoodNews: true }).state).toBe(goodNews);
});

test('an answer from before the customer’s last change may lack what it brought', () => {
  jest.useFakeTimers({ now: answer.dataUpdatedAt + 1 });
  void refetchInThisTab(new QueryClient(), ['invoices']);
  expect(checkNone([{ ...answer, ...beingRead }]).state).toBe('reading');
});

test('another try reads what has failed', () => {
  const unread: QueryState = { ...old, ...failed, refetch: jest.fn() };
  checkNone([answer, unread]).refetch?.();
  expect([answer.refetch, unread.refetch].map((refetch) => jest.mocked(refetch).mock.calls.length)).toEqual([
    0, 1,
  ]);
});
