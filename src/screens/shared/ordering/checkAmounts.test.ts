import { renderHook } from '@testing-library/react';
import { millisecondsInHour } from 'date-fns/constants';
import { useRead } from '@/api-client/scheme/useRead';
import { noteOwnChange } from '@/core/cache/freshness';
import { makeQueryState } from '../testing/makeQueryState';
import { comeBackAfter, makeTestApp } from '../testing/makeTestApp';
import { neverAnswer } from '../testing/serveAnswers';
import { checkAmounts } from './checkAmounts';

const now = Date.now();
const read = makeQueryState(undefined);
const old = { ...read, dataUpdatedAt: now - millisecondsInHour };
const offline = new Error('offline');

test.each([
  ['read lately', [read], true, false],
  ['read lately, and being read again', [{ ...read, isFetching: true }], true, false],
  [
    'read lately, though the next try failed',
    [{ ...read, isSuccess: false, failureCount: 1, error: offline }],
    true,
    false,
  ],
  ['from an earlier visit, and being read again', [read, { ...old, isFetching: true }], false, false],
  ['old, but nobody reads it again', [old], true, false],
  [
    'waiting for the network after a failure',
    [{ ...old, failureCount: 1, failureReason: offline }],
    false,
    true,
  ],
  [
    'that couldn’t be read again',
    [{ ...old, isSuccess: false, failureCount: 1, error: offline }, read],
    false,
    true,
  ],
] as const)('a price %s: may be ordered on %s', (_, reads, areCurrent, hasProblem) => {
  const checked = checkAmounts(reads);
  expect([checked.areCurrent, checked.problem !== undefined]).toEqual([areCurrent, hasProblem]);
});

test('what has just been ordered isn’t ordered once more while the offers are read again', () => {
  const reading = { ...makeQueryState(undefined), dataUpdatedAt: Date.now() - 1, isFetching: true };
  const areCurrent = () => checkAmounts(reading).areCurrent;
  expect(areCurrent()).toBe(true);
  noteOwnChange();
  expect(areCurrent()).toBe(false);
});

const usePrice = () => useRead({ queryKey: ['price'], queryFn: neverAnswer, staleTime: millisecondsInHour });

test('who comes back to an open page orders nothing at the price that was recent before', async () => {
  const { client, wrapper } = makeTestApp();
  client.setQueryData(['price'], 49);
  const { result } = renderHook(() => checkAmounts(usePrice()).areCurrent, { wrapper });
  expect(result.current).toBe(true);
  await comeBackAfter(90);
  expect(result.current).toBe(false);
});
