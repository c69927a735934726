import { useEffect } from 'react';
import { useLastingValue } from './useLastingValue';

/**
 * Counts the open pages that call it with the same key, and tells whether there is any. With `isPresent: false` the caller
 * only asks.
 */
export function usePresence(key: string, { isPresent = true } = {}): () => boolean {
  const count$ = useLastingValue<number>(`present: ${key}`);
  useEffect(() => {
    if (!isPresent) return undefined;
    const add = (difference: number) => count$.set((count$.get() ?? 0) + difference);
    add(1);
    return () => add(-1);
  }, [isPresent, count$]);
  return () => Boolean(count$.get());
}
