import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/** For an answer that comes late: the returned function tells whether the customer still looks at this screen. */
export function useIsInView(): () => boolean {
  const navigation = useAppNavigation();
  // The screen may have the focus, but be mounted anew for another invoice or in another language.
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return () => navigation.isFocused() && !isUnmounted.current;
}
