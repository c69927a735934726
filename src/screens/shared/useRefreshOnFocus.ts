import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useOnFocus } from '@/framework/navigation/useOnFocus';

/** Calls `onReturn` whenever the customer comes back to the screen. */
export function useRefreshOnFocus(onReturn: () => unknown): void {
  // False beneath another page after a reload: that screen is drawn long before the customer first comes to it.
  const hasJustOpened = useRef(useNavigation().isFocused());
  useOnFocus(() => {
    if (hasJustOpened.current) hasJustOpened.current = false;
    else void onReturn();
  });
}
