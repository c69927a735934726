import { useEffect, useRef } from 'react';

/** Tells an answer that comes late whether the user has left the screen. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return isGone;
}
