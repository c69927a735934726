import { useDeferredValue, useEffect, useState } from 'react';

/**
 * Whether to draw the rest of a page, which waits for its main content. While that loads, React draws the rest when
 * it is idle (`useDeferredValue`). Once the main content is painted, the rest follows at once: React would restart a
 * deferred draw with each answer of a service.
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
