import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isSecondTap, type Tap } from './isSecondTap';

/** The last tap on any pressable; `hit` is the pressable's own record. */
let first: Tap | undefined;

/**
 * The second tap of a double tap counts only on the pressable that the first one hit, not on what has just appeared in
 * its place: a "Cancel" that opens a page must not press the "Cancel" there, too.
 */
export function useStrayTaps() {
  const own = useRef({ isStray: false });
  return {
    /** For the start of each touch. */
    judge({ nativeEvent }: GestureResponderEvent): void {
      const { pageX: x, pageY: y, timestamp: time } = nativeEvent;
      const tap = { x, y, time, hit: own.current };
      own.current.isStray = isSecondTap(first, tap) && first?.hit !== tap.hit;
      // Of three taps, the third is judged by the first.
      first = own.current.isStray ? { ...tap, hit: first?.hit } : tap;
    },
    /** For the press that follows; one by a screen reader has no touch before it. */
    isStray(): boolean {
      const { isStray } = own.current;
      own.current.isStray = false;
      return isStray;
    },
  };
}
