import { hashKey, type QueryClient } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import type { AnswerKey } from '@/api-client/scheme/types';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { isEqual } from '@/core/preferences/isEqual';
import { secondReadDelay } from './refetchAfterChange';

/** Some orders are "ready in a few minutes". */
export const optimisticTimeout = 5 * millisecondsInMinute;

/**
 * Writes an accepted change into a cached answer, so that the customer sees it at once. The service may give its old answer
 * for some time: so `change` is also applied to each answer that arrives, after earlier changes of the same query, until
 * one has it already or `timeout` is over.
 */
export function updateOptimistically<Answer>(
  queryClient: QueryClient,
  queryKey: AnswerKey<Answer>,
  change: NoInfer<(answer: Answer) => Answer>,
  timeout = optimisticTimeout,
): void {
  const hash = hashKey(queryKey);
  const hasLoginEnded = watchLoginEnd();
  const end = new Date(Date.now() + timeout);
  /** Returns whether the answer had the change already. */
  const update = () => {
    const { data: answer, dataUpdatedAt: updatedAt } = queryClient.getQueryState<Answer>(queryKey) ?? {};
    const changed = answer === undefined ? undefined : change(answer);
    const hadChange = isEqual(changed, answer);
    // Keeps the time when the service answered: what the app has written itself isn't a newer answer.
    if (!hadChange) {
      queryClient.setQueryData(queryKey, changed, { updatedAt });
      if (__DEV__) console.info(`Optimistic update until ${end.toLocaleTimeString()}: ${queryKey[0]}`);
    }
    return hadChange;
  };
  update();
  // Runs before the answer reaches the screens. What the app writes itself is "manual".
  const stop = queryClient.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated' || event.query.queryHash !== hash || hasLoginEnded()) return;
    if (event.action.type === 'success' && !event.action.manual && update()) stop();
  });
  setTimeout(stop, timeout);
}

/**
 * The same for only 18 seconds, after which the third read shows what the service says. For what does harm if it only seems
 * done, such as the block of a lost SIM card, and for what tells of alerts, as there may soon be a new one.
 */
export const updateBriefly: typeof updateOptimistically = (queryClient, queryKey, change) =>
  updateOptimistically(queryClient, queryKey, change, 3 * secondReadDelay);
