import type { UseQueryResult } from '@tanstack/react-query';
import { makeReadErrorCard } from './makeReadErrorCard';
import { getFreshness, isRecent, refetchOnce } from './queryState';

type Read = Parameters<typeof getFreshness>[0] & Pick<UseQueryResult, 'error' | 'failureReason' | 'refetch'>;

/**
 * For the reads with the prices, fees and bills that a customer orders or pays on. What was read on an earlier visit may
 * have changed, so nothing is sent while it is read again, nor after that has failed: then `problem` says so, with a retry.
 */
export function checkAmounts(...reads: Read[]) {
  const old = reads.filter(({ dataUpdatedAt }) => !isRecent(dataUpdatedAt));
  const unread = old.filter((read) => getFreshness(read) === 'unread');
  const [{ error, failureReason } = {}] = unread;
  return {
    // An old answer that nobody is replacing is good enough, or its page would stay locked.
    areCurrent: !unread.length && !old.some(({ isFetching }) => isFetching),
    problem: unread.length
      ? makeReadErrorCard(error ?? failureReason, () => Promise.all(unread.map(refetchOnce)), {
          key: 'amounts_error',
        })
      : undefined,
  };
}
