import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';
import { atLoginEnd } from '@/core/atLoginEnd';
import { secondReadDelay } from './renewReads';

/** By query: a later change of the same answer takes the place of an earlier one. */
const held = new Map<string, () => void>();
atLoginEnd(() => {
  for (const stop of held.values()) stop();
});

/**
 * Writes what the app knows from an accepted change into a cached answer. The service may give its old answer for some
 * seconds, so until the second read `change` also mends what arrives. It returns the same object if there is nothing to
 * change.
 */
export function holdChange<Answer>(
  queryClient: QueryClient,
  queryKey: QueryKey,
  change: (answer: Answer) => Answer,
): void {
  const hash = hashKey(queryKey);
  held.get(hash)?.();
  const mend = () => {
    const answer = queryClient.getQueryData<Answer>(queryKey);
    const mended = answer === undefined ? undefined : change(answer);
    if (mended !== answer) queryClient.setQueryData(queryKey, mended);
  };
  mend();
  // Runs before the answer reaches the screens.
  const stop = queryClient.getQueryCache().subscribe(({ type, query }) => {
    if (type === 'updated' && query.queryHash === hash) mend();
  });
  held.set(hash, stop);
  setTimeout(stop, secondReadDelay);
}
