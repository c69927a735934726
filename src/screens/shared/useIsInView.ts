import { useEffect, useRef } from 'react';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/** For what comes late: tells whether the user is still there. */
export function useIsInView(): () => boolean {
  const navigation = useAppNavigation();
  // A focused screen may have been drawn anew, for another invoice or in another language.
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return () => navigation.isFocused() && !isUnmounted.current;
}
