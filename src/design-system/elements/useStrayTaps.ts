import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isSecondTap, type Tap } from './isSecondTap';

/** The last press of any pressable. */
let last: Tap | undefined;

/**
 * The second tap of a double tap counts only on the pressable that the first one hit, not on what has just appeared in
 * its place: a "Cancel" that opens a page must not press the "Cancel" there, too.
 */
export function useStrayTaps() {
  const touch = useRef<Tap>(undefined);
  const appearedAt = useRef(0);
  useEffect(() => {
    appearedAt.current = performance.now();
  }, []);
  const judge = (tap: Tap) => isSecondTap(last, tap) && last?.hit !== touch;
  return {
    /** For each touch, which may still become a scroll. Returns whether it is a stray one. */
    begin({ nativeEvent }: GestureResponderEvent): boolean {
      const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
      // A touch's `timestamp` can't be compared with `performance.now()`.
      const shownFor = performance.now() - appearedAt.current;
      touch.current = { x, y, time, hit: touch, shownFor };
      return judge(touch.current);
    },
    /** For the press that follows the touch. A screen reader's press has no touch before it. */
    isStray(): boolean {
      const tap = touch.current;
      touch.current = undefined;
      if (!tap) return false;
      const isStray = judge(tap);
      // A third tap is compared with what the first one hit, too.
      last = isStray ? { ...tap, hit: last?.hit } : tap;
      return isStray;
    },
  };
}
