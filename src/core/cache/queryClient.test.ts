import { focusManager, onlineManager, QueryObserver } from '@tanstack/react-query';
import { UnexpectedAnswer } from '@/api-client/scheme/requestFunction';
import { crashReporter } from '@/platform/crashReporter';
import { invalidateAll } from './freshness';
import { disableQueryRetries$, queryClient } from './queryClient';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  disableQueryRetries$.set(false);
  queryClient.clear();
});

test.each([
  ['a failure of the service', { httpStatus: '503' }, false, [0, 1000, 3000, 7000]],
  ['a failure without a status', new Error('offline'), false, [0, 1000, 3000, 7000]],
  ['an answer of the wrong shape', new UnexpectedAnswer('no list'), false, [0, 1000, 3000, 7000]],
  ['an answer that came too late', { apiErrorInfo: { noAnswer: 'too late' } }, false, [0]],
  ['a refusal', { httpStatus: '404' }, false, [0]],
  ['retries switched off', { httpStatus: '503' }, true, [0]],
])('%s is tried at these moments', async (_, error, isOff, moments) => {
  disableQueryRetries$.set(isOff);
  const report = jest.spyOn(crashReporter, 'captureException').mockClear();
  const start = Date.now();
  const tries: number[] = [];
  const queryFn = async () => {
    tries.push(Date.now() - start);
    throw error;
  };
  const result = queryClient.fetchQuery({
    queryKey: ['test'],
    queryFn,
    retry: queryClient.getDefaultOptions().queries?.retry,
  });
  result.catch(() => {});
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(result).rejects.toBe(error);
  expect(tries).toEqual(moments);
  // Only the service itself can mend a wrong shape.
  expect(report).toHaveBeenCalledTimes(error instanceof UnexpectedAnswer ? 1 : 0);
});

test.each([
  ['a message arrives', 0, invalidateAll],
  [
    'the network is back',
    120_000,
    () => {
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  ],
])(
  'when %s, an app in the background reads nothing until the customer comes back',
  async (_, age, happen) => {
    const queryFn = jest.fn(async () => 'answer');
    queryClient.mount();
    const stop = new QueryObserver(queryClient, { queryKey: ['test'], queryFn }).subscribe(() => {});
    await jest.advanceTimersByTimeAsync(age);
    const readsAfter = async (change: () => void) => {
      queryFn.mockClear();
      change();
      await jest.advanceTimersByTimeAsync(1000);
      return queryFn.mock.calls.length;
    };
    focusManager.setFocused(false);
    expect(await readsAfter(happen)).toBe(0);
    expect(await readsAfter(() => focusManager.setFocused(true))).toBe(1);
    stop();
    queryClient.unmount();
  },
);
