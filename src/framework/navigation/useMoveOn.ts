import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocusedWhile } from './useIsFocusedWhile';

/**
 * For a screen that moves on by itself: calls `move` once it is ready and in view. Beneath another screen it would take
 * that one's place.
 */
export function useMoveOn(isReady: boolean, move: () => void): void {
  const isDue = useIsFocusedWhile(isReady);
  const moveOn = useEffectEvent(move);
  const isOpen = useRef(false);
  useEffect(() => {
    const isOpening = !isOpen.current;
    isOpen.current = true;
    if (!isDue) return;
    if (!isOpening) {
      moveOn();
      return;
    }
    // Without a pause, this screen and the next would share one entry in the browser's history.
    const soon = setTimeout(() => moveOn());
    return () => clearTimeout(soon);
  }, [isDue]);
}
