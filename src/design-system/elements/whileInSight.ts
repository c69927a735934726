import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * A handler for `onScroll` that misses the reports of a list out of sight. In a browser the last report comes a moment
 * after the scroll: a list whose screen is covered by then has no size, and seems to be at its start and its end.
 */
export const whileInSight =
  (onScroll: ScrollHandler): ScrollHandler =>
  (event) => {
    if (event.nativeEvent.layoutMeasurement.width > 0) onScroll(event);
  };
