import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onReturn` whenever the customer comes back to the screen. */
export function useRefreshOnFocus(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  // Beneath the page of a link, a screen is drawn long before the customer first comes to it.
  const isFirstTime = useRef(isFocused);
  const follow = useEffectEvent(() => {
    if (isFirstTime.current) isFirstTime.current = false;
    else void onReturn();
  });
  useEffect(() => {
    if (isFocused) follow();
  }, [isFocused]);
}
