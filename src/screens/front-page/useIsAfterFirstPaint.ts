import { useDeferredValue, useEffect, useState } from 'react';

/**
 * Whether it is time to draw the rest of a page, after what matters most. While that is still loading, the rest is
 * drawn when there is nothing else to do. Once it is on the screen, the rest follows at once: left to React's deferring,
 * it would start over with each answer of a service.
 */
export function useIsAfterFirstPaint(hasMainContent: boolean): boolean {
  const wasIdle = useDeferredValue(true, false);
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    if (!hasMainContent) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A frame's callbacks run before it is painted.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsPainted(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [hasMainContent]);
  return wasIdle || isPainted;
}
