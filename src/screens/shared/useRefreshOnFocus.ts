import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onReturn` whenever the customer comes back to the screen. */
export function useRefreshOnFocus(onReturn: () => unknown): void {
  const isFocused = useIsFocused();
  // False beneath the page of a link: that screen is drawn long before the customer first comes to it.
  const hasJustOpened = useRef(isFocused);
  const follow = useEffectEvent(() => {
    if (hasJustOpened.current) hasJustOpened.current = false;
    else void onReturn();
  });
  useEffect(() => {
    if (isFocused) follow();
  }, [isFocused]);
}
