import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KvadraProvider } from './KvadraProvider';
import * as widths from './layoutWidths';

test.each([
  // width, height, left, right → safe width, breakpoint, horizontal, screen, landscape
  [390, 844, 0, 0, [390, 0, 16, 16, false]],
  [844, 390, 47, 47, [750, 75, 75, 122, true]],
  [1024, 1366, 0, 0, [1024, 212, 212, 212, false]],
  [632, 632, 0, 0, [632, 16, 16, 16, false]],
  [440, 300, 40, 0, [400, 0, 16, 36, true]],
])('a window of %i by %i with insets %i and %i', (width, height, left, right, expected) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext value={{ left, right, top: 0, bottom: 0 }}>
      <KvadraProvider>{children}</KvadraProvider>
    </SafeAreaInsetsContext>
  );
  const { result } = renderHook(
    () => [
      widths.useSafeLayoutWidth(),
      widths.useBreakpointPadding(),
      widths.useHorizontalLayoutPadding(),
      widths.useScreenHorizontalPadding(),
      widths.useIsLandscape(),
    ],
    { wrapper },
  );
  expect(result.current).toEqual(expected);
});
