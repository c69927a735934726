import { QueryObserver } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import type { AnswerKey } from '@/api-client/scheme/types';
import { clearAfterLogin } from '@/core/atLoginEnd';
import { secondReadDelay } from '@/core/cache/refetchAfterChange';
import { optimisticTimeout, updateOptimistically } from '@/core/cache/updateOptimistically';
import { makeTestApp, setDevice } from '../testing/makeTestApp';
import { ask } from './sendNow';
import { useSend } from './useSend';

const keyOf = <Answer,>() => ['/invoices/v1/'] as unknown as AnswerKey<Answer>;

function setUp() {
  const { client, locator, navigation, wrapper } = makeTestApp();
  const readAgain = (answer: unknown = []) =>
    client.fetchQuery({ queryKey: ['/invoices/v1/'], queryFn: () => answer, staleTime: 0 });
  client.setQueryData(['/invoices/v1/'], []);
  const { result, unmount } = renderHook(() => useSend('invoice 1', ['invoices']), { wrapper });
  return {
    client,
    navigation,
    result,
    unmount,
    readAgain,
    isOutdated: () => client.getQueryState(['/invoices/v1/'])?.isInvalidated,
    snacks: () => locator.getSnackService().snacks$.get(),
  };
}

test('sends one at a time, and the next only when `onSuccess` has finished', async () => {
  const { result, isOutdated } = setUp();
  const send = jest.fn(async () => 'https://pay.example');
  let finish = () => {};
  const onSuccess = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  await act(async () => result.current.run({ send, onSuccess }));
  act(() => result.current.run({ send, onSuccess }));
  expect(send).toHaveBeenCalledTimes(1);
  expect(onSuccess).toHaveBeenCalledWith('https://pay.example');
  expect([result.current.isBusy, isOutdated()]).toEqual([true, true]);
  await act(async () => finish());
  expect(result.current.isBusy).toBe(false);
  await act(async () => result.current.run({ send }));
  expect(send).toHaveBeenCalledTimes(2);
});

test('outdated answers are read again when the change has been carried out, and while one is under way', async () => {
  jest.useFakeTimers();
  const { client, result } = setUp();
  const read = jest.fn(async (): Promise<unknown> => [{ orders: [{ status: 'NEW_OPEN' }] }]);
  const stop = new QueryObserver(client, { queryKey: ['/invoices/v1/'], queryFn: read }).subscribe(() => {});
  await act(async () => result.current.run({ send: async () => 'accepted' }));
  const readsAfter = async (time: number) => {
    read.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(time));
    return read.mock.calls.length;
  };
  expect(await readsAfter(secondReadDelay)).toBe(1);
  expect(await readsAfter(secondReadDelay)).toBe(0);
  read.mockResolvedValue([{ orderStatus: 'ACTIVE_ORDER' }]);
  expect(await readsAfter(secondReadDelay)).toBe(1);
  expect(await readsAfter(3 * secondReadDelay)).toBe(0);
  read.mockResolvedValue([{ simCard: { barringStatus: { barred: true, status: 'REMOVING' } } }]);
  expect(await readsAfter(secondReadDelay)).toBe(1);
  expect(await readsAfter(7 * secondReadDelay)).toBe(0);
  read.mockResolvedValue([{ orders: [{ status: 'NO_CHANGE' }] }]);
  expect(await readsAfter(secondReadDelay)).toBe(1);
  expect(await readsAfter(20 * secondReadDelay)).toBe(0);

  // A service that takes longer may not tell that anything is under way.
  await act(async () => result.current.run({ send: async () => 'accepted' }));
  expect(await readsAfter(secondReadDelay)).toBe(1);
  expect(await readsAfter(2 * secondReadDelay)).toBe(1);
  expect(await readsAfter(20 * secondReadDelay)).toBe(0);
  stop();
});

test('a first read that is under way doesn’t bring the answer from before the change', async () => {
  const { client, result } = setUp();
  const queryKey = ['/invoices/v1/transactions'];
  const arrivals: ((answer: string) => void)[] = [];
  const queryFn = () => new Promise<string>((resolve) => arrivals.push(resolve));
  const stop = new QueryObserver(client, { queryKey, queryFn }).subscribe(() => {});
  await act(async () => result.current.run({ send: async () => 'accepted' }));
  await act(async () => {
    for (const [index, arrive] of arrivals.entries()) arrive(index ? 'after' : 'before');
  });
  expect(client.getQueryData(queryKey)).toBe('after');
  stop();
});

test('a failure shows on the screen, or in a snack when nothing there can show it', async () => {
  const { result, unmount, isOutdated, snacks } = setUp();
  const onFailure = jest.fn();
  const send = () => Promise.reject(new Error('Refused'));
  await act(async () => result.current.run({ send, onFailure }));
  expect(onFailure).toHaveBeenCalledWith(
    expect.objectContaining({ description: 'Refused', reason: 'refused' }),
  );
  expect([isOutdated(), snacks()]).toEqual([true, []]);

  setDevice({ network: 'offline' });
  await act(async () => result.current.run({ send }));
  expect(snacks()).toMatchObject([{ message: ['No internet connection', expect.any(String)] }]);

  setDevice({ network: 'wifi' });
  act(() => result.current.run({ send, onFailure, subject: 'Invoice 12' }));
  unmount();
  await act(async () => {});
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(snacks().at(-1)).toMatchObject({ message: ['Invoice 12', 'Refused'] });
});

test('a failure is a snack when another screen lies above', async () => {
  const { navigation, result, snacks } = setUp();
  const onFailure = jest.fn();
  act(() => navigation.navigate('Shop'));
  await act(async () => result.current.run({ send: () => Promise.reject(new Error('Refused')), onFailure }));
  expect([onFailure.mock.calls.length, snacks().length]).toEqual([0, 1]);
});

test('a change that was under way when the connection broke may have gone through', async () => {
  const { result } = setUp();
  const onFailure = jest.fn();
  const lost = { apiErrorInfo: { noAnswer: 'lost' } };
  const send = async () => {
    setDevice({ network: 'offline' });
    throw lost;
  };
  // The first report on the network arrives.
  await act(async () => {});
  await act(async () => result.current.run({ send, onFailure }));
  await act(async () => result.current.run({ send, onFailure }));
  expect(onFailure.mock.calls.map(([{ reason }]) => reason)).toEqual(['unanswered', 'offline']);
});

test('only a change may have gone through without an answer, not a question', async () => {
  const { result } = setUp();
  const onFailure = jest.fn();
  const lose = (method: string) => Promise.reject({ apiErrorInfo: { noAnswer: 'lost', method } });
  for (const send of [() => lose('POST'), () => lose('GET'), () => ask(lose('POST'))])
    await act(async () => result.current.run({ send, onFailure }));
  expect(onFailure.mock.calls.map(([{ reason }]) => reason)).toEqual(['unanswered', 'refused', 'refused']);
});

test('an old answer gets all changes that the service has accepted, the latest last, until it tells them', async () => {
  jest.useFakeTimers();
  const { client, readAgain } = setUp();
  const answer = { bank: 'shown', card: 'shown', loan: 'shown' };
  await readAgain(answer);
  for (const change of [{ bank: 'hidden' }, { card: 'hidden', bank: 'shown' }, { loan: 'hidden' }])
    updateOptimistically(client, keyOf<typeof answer>(), (known) => ({ ...known, ...change }));
  const readAfter = async (time: number, arriving: typeof answer) => {
    await act(() => jest.advanceTimersByTimeAsync(time));
    await readAgain(arriving);
    return client.getQueryData(['/invoices/v1/']);
  };
  const changed = { bank: 'shown', card: 'hidden', loan: 'hidden' };
  expect(await readAfter(0, answer)).toEqual(changed);
  expect(await readAfter(millisecondsInMinute, answer)).toEqual(changed);
  // From here on the loan is changed elsewhere.
  await readAfter(0, { ...answer, loan: 'hidden' });
  expect(await readAfter(0, answer)).toEqual({ ...changed, loan: 'shown' });
  expect(await readAfter(optimisticTimeout, answer)).toEqual(answer);
});

test('nothing is sent while another tab changes the same', async () => {
  const request = jest.fn((_name, _options, task) => task(null));
  Object.defineProperty(navigator, 'locks', { value: { request }, configurable: true });
  const { result, snacks } = setUp();
  const send = jest.fn();
  await act(async () => result.current.run({ send }));
  Reflect.deleteProperty(navigator, 'locks');
  expect(request).toHaveBeenCalledWith('change of invoice 1', { ifAvailable: true }, expect.any(Function));
  expect(send).not.toHaveBeenCalled();
  expect(snacks()).toMatchObject([{ message: ['Already under way', expect.any(String)] }]);
});

test('what a customer has changed does not reach the next one', async () => {
  const { client, result, readAgain, isOutdated } = setUp();
  updateOptimistically(client, keyOf<string>(), () => 'changed');
  await readAgain('answer');
  expect(client.getQueryData(['/invoices/v1/'])).toBe('changed');
  const onSuccess = jest.fn();
  let answer = () => {};
  const send = () =>
    new Promise<void>((resolve) => {
      answer = resolve;
    });
  act(() => result.current.run({ send, onSuccess }));
  clearAfterLogin();
  await readAgain('answer to the next customer');
  await act(async () => answer());
  expect(client.getQueryData(['/invoices/v1/'])).toBe('answer to the next customer');
  expect([onSuccess.mock.calls, isOutdated()]).toEqual([[], false]);
});
