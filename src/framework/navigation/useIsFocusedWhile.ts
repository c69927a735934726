import { useNavigation } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/** Like `useIsFocused`, but false unless asked, so that a page isn't drawn anew whenever another one covers it. */
export function useIsFocusedWhile(isAsked: boolean): boolean {
  const navigation = useNavigation();
  return useSyncExternalStore(
    (onChange) => {
      const ends = [navigation.addListener('focus', onChange), navigation.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end();
      };
    },
    () => isAsked && navigation.isFocused(),
  );
}
