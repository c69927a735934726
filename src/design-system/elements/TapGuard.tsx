import { type ReactElement, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isSecondTap, type Tap } from './isSecondTap';
import { View } from './View';

/**
 * The second tap of a double tap counts only on what the first one hit, not on what has just appeared in its place: a
 * "Cancel" that opens a page must not press the "Cancel" there, too.
 */
export function TapGuard({ children }: { children: ReactElement }) {
  const first = useRef<Tap>(undefined);
  const catchTap = ({ nativeEvent }: GestureResponderEvent): boolean => {
    const { pageX: x, pageY: y, timestamp: time, target } = nativeEvent;
    const tap = { x, y, time, hit: target };
    const isStray = isSecondTap(first.current, tap) && first.current?.hit !== target;
    // Of three taps, the third is judged by the first.
    first.current = isStray ? { ...tap, hit: first.current?.hit } : tap;
    return isStray;
  };
  return (
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={catchTap}>
      {children}
    </View>
  );
}
