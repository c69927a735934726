import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKvadra } from './KvadraProvider';

/** The content column never grows wider than this. */
export const MAX_WIDTH = 600;

export function useSafeLayoutWidth(): number {
  const { width } = useWindowDimensions();
  const insets = useContext(SafeAreaInsetsContext);
  return width - ((insets?.left ?? 0) + (insets?.right ?? 0));
}

/** Side padding that centres a column of at most `MAX_WIDTH`. */
export const useBreakpointPadding = () => Math.max(useSafeLayoutWidth() - MAX_WIDTH, 0) / 2;

export const useGlobalPadding = () => useKvadra().theme.spacing.M;

/** Side padding of every content row, measured inside the safe width. */
export function useHorizontalLayoutPadding(): number {
  const globalPadding = useGlobalPadding();
  return Math.max(globalPadding, useBreakpointPadding());
}

/** The same padding measured from the window's edge, for views that span the whole window. */
export function useScreenHorizontalPadding(): number {
  const { width } = useWindowDimensions();
  const safeWidth = useSafeLayoutWidth();
  return (width - safeWidth) / 2 + useHorizontalLayoutPadding();
}

export function useIsLandscape(): boolean {
  const { width, height } = useWindowDimensions();
  return width > height;
}
