import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';
import { secondReadDelay } from './renewReads';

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
  const mend = () => {
    const answer = queryClient.getQueryData<Answer>(queryKey);
    const mended = answer === undefined ? undefined : change(answer);
    if (mended !== answer) queryClient.setQueryData(queryKey, mended);
  };
  mend();
  const hash = hashKey(queryKey);
  // Runs before the answer reaches the screens.
  const stop = queryClient.getQueryCache().subscribe(({ type, query }) => {
    if (type === 'updated' && query.queryHash === hash) mend();
  });
  setTimeout(stop, secondReadDelay);
}
