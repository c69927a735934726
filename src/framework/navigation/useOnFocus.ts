import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/**
 * Calls `onFocus` whenever the screen comes into view, and what that returns when another one covers it. Unlike
 * `useIsFocused` it doesn't draw the page anew each time.
 */
export function useOnFocus(onFocus: () => undefined | (() => void)): void {
  const start = useEffectEvent(onFocus);
  useFocusEffect(useCallback(() => start(), []));
}
