import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onReturn` whenever the customer comes back to the screen. */
export function useRefreshOnFocus(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  const isFirstTime = useRef(true);
  const follow = useEffectEvent(() => {
    if (isFirstTime.current) isFirstTime.current = false;
    else void onReturn();
  });
  useEffect(() => {
    if (isFocused) follow();
  }, [isFocused]);
}
