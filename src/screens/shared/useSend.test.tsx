import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { networkState$ } from '@/core/networkState';
import { currentLanguage$ } from '@/core/texts/getString';
import { secondReadDelay } from './sendNow';
import { useSend } from './useSend';

beforeAll(() => currentLanguage$.set('en'));
afterEach(() => networkState$.set({ isConnected: true, isNotOnWifi: false }));

function setUp() {
  const locator = new TestServiceLocator();
  const queryClient = new QueryClient();
  const readAgain = () => void queryClient.setQueryData(['/invoices/v1/'], []);
  readAgain();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ServiceLocatorContext value={locator}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </ServiceLocatorContext>
  );
  const { result, unmount } = renderHook(() => useSend(['invoices']), { wrapper });
  return {
    result,
    unmount,
    readAgain,
    isOutdated: () => queryClient.getQueryState(['/invoices/v1/'])?.isInvalidated,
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

test('outdated answers are invalidated again when the change has been carried out', async () => {
  jest.useFakeTimers();
  const { result, isOutdated, readAgain } = setUp();
  await act(async () => result.current.run({ send: async () => 'accepted' }));
  readAgain();
  expect(isOutdated()).toBe(false);
  act(() => jest.advanceTimersByTime(secondReadDelay));
  expect(isOutdated()).toBe(true);
  jest.useRealTimers();
});

test('a failure shows on the screen, or in a snack when nothing there can show it', async () => {
  const { result, unmount, isOutdated, snacks } = setUp();
  const onFailure = jest.fn();
  const send = () => Promise.reject(new Error('Refused'));
  await act(async () => result.current.run({ send, onFailure }));
  expect(onFailure).toHaveBeenCalledWith(
    expect.objectContaining({ description: 'Refused', isOffline: false }),
  );
  expect([isOutdated(), snacks()]).toEqual([true, []]);

  networkState$.set({ isConnected: false, isNotOnWifi: false });
  await act(async () => result.current.run({ send }));
  expect(snacks()).toMatchObject([{ message: ['No internet connection', expect.any(String)] }]);

  networkState$.set({ isConnected: true, isNotOnWifi: false });
  act(() => result.current.run({ send, onFailure, subject: 'Invoice 12' }));
  unmount();
  await act(async () => {});
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(snacks().at(-1)).toMatchObject({ message: ['Invoice 12', 'Refused'] });
});
