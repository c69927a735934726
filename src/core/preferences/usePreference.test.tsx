import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { device } from '@/platform/simulated-phone/device';
import { useDismissCard } from './useDismissCard';
import { usePreference } from './usePreference';

const inLocator = (locator: TestServiceLocator) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>
  ),
});

test('follows the preference; the setter’s function sees the latest value', () => {
  const locator = new TestServiceLocator();
  const { result } = renderHook(() => usePreference('lastKnownSubscriptionCount'), inLocator(locator));
  const [, setCount] = result.current;
  act(() => {
    setCount((count) => count + 1);
    setCount((count) => count + 1);
  });
  expect(result.current[0]).toBe(3);
  act(() => locator.getPreferencesService().set('lastKnownSubscriptionCount', 7));
  expect(result.current[0]).toBe(7);
});

test.each([
  [undefined, 1e9, true],
  [3600, 3000, true],
  [3600, 3601, false],
  [0, 0, false],
])('a card dismissed for %s seconds is hidden %s seconds later: %s', (seconds, later, isHidden) => {
  device.reset();
  const { result, rerender } = renderHook(() => useDismissCard('card'), inLocator(new TestServiceLocator()));
  expect(result.current.isCardDismissed).toBe(false);
  act(() => result.current.dismissCard(seconds));
  device.set({ clockOffset: later * 1000 });
  rerender();
  expect(result.current.isCardDismissed).toBe(isHidden);
});
