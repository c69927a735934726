import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Reads again whenever the user comes back to the screen. */
export function useRefreshOnFocus(refetch: () => unknown): void {
  const isFocused = useIsFocused();
  const isFirstTime = useRef(true);
  const refresh = useEffectEvent(() => {
    if (isFirstTime.current) isFirstTime.current = false;
    else void refetch();
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
}
