import { hashKey, type QueryClient } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import type { AnswerKey } from '@/api-client/scheme/types';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { isEqual } from '@/core/preferences/isEqual';
import { secondReadDelay } from './renewReads';

/** Some orders are "ready in a few minutes". */
export const longestHold = 5 * millisecondsInMinute;

/**
 * Writes what the app knows from an accepted change into a cached answer. The service may give its old answer for some
 * time, so until it tells the change itself `change` also mends what arrives, after earlier changes of the same answer.
 */
export function holdChange<Answer>(
  queryClient: QueryClient,
  queryKey: AnswerKey<Answer>,
  change: NoInfer<(answer: Answer) => Answer>,
  longest = longestHold,
): void {
  const hash = hashKey(queryKey);
  const hasLoginEnded = watchLoginEnd();
  const mend = () => {
    const { data: answer, dataUpdatedAt: updatedAt } = queryClient.getQueryState<Answer>(queryKey) ?? {};
    const mended = answer === undefined ? undefined : change(answer);
    const isTold = isEqual(mended, answer);
    // It stays as old as it was: good news needs a fresh answer.
    if (!isTold) queryClient.setQueryData(queryKey, mended, { updatedAt });
    return isTold;
  };
  mend();
  // Runs before the answer reaches the screens. What the app writes itself is "manual".
  const stop = queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated' || event.query.queryHash !== hash || hasLoginEnded()) return;
    if (event.action.type === 'success' && !event.action.manual && mend()) stop();
  });
  setTimeout(stop, longest);
}

/**
 * The same up to the third read after the change. For what does harm if it only seems done, such as the block of a lost
 * SIM card, and for what tells of alerts, as there may soon be a new one.
 */
export const holdBriefly: typeof holdChange = (queryClient, queryKey, change) =>
  holdChange(queryClient, queryKey, change, 3 * secondReadDelay);
