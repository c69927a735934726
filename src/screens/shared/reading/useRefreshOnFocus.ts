import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useOnFocus } from '@/framework/navigation/useOnFocus';

/** Calls `onReturn` whenever the customer comes back to the screen. */
export function useRefreshOnFocus(onReturn: () => unknown): void {
  // After a reload a screen may be drawn beneath another one. Its first focus is a return, long after its first reads.
  const hasJustOpened = useRef(useNavigation().isFocused());
  useOnFocus(() => {
    if (hasJustOpened.current) hasJustOpened.current = false;
    else void onReturn();
  });
}
