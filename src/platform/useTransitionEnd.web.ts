import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls the handler each time the screen has come to rest in view: after its first full frame. */
export function useTransitionEnd(handler: () => void) {
  const isFocused = useIsFocused();
  const onEnd = useEffectEvent(handler);
  useEffect(() => {
    if (!isFocused) return;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => onEnd());
    });
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
}
