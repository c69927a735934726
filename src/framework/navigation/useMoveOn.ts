import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * For a screen that moves on by itself: calls `move` once it is ready and in view. Beneath another screen it would take
 * that one's place.
 */
export function useMoveOn(isReady: boolean, move: () => void): void {
  const isFocused = useIsFocused();
  const moveOn = useEffectEvent(move);
  useEffect(() => {
    if (isFocused && isReady) moveOn();
  }, [isFocused, isReady]);
}
