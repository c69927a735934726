import { isFromBeforeOwnChange } from '@/core/cache/news';
import type { Answer } from './checkNone';
import { makeReadErrorCard } from './makeReadErrorCard';
import { getFreshness, isRecent, refetchOnce } from './queryState';

/** Too old to order by. An answer from before the customer's last change may still offer what that has ordered. */
export const isOld = ({ dataUpdatedAt }: Answer) =>
  !isRecent(dataUpdatedAt) || isFromBeforeOwnChange(dataUpdatedAt);

/**
 * For the reads with the prices, fees and bills that a customer orders or pays on. What was read on an earlier visit may
 * have changed, so nothing is sent while it is read again, nor after that has failed: then `problem` says so, with a retry.
 */
export function checkAmounts(...reads: Answer[]) {
  // Freshness comes first: a screen is only redrawn for changes in what it has looked at, and a recent price gets old.
  const unread = reads.filter((read) => getFreshness(read) === 'unread' && isOld(read));
  // An old answer that nobody is replacing is good enough, or its page would stay locked.
  const isAwaited = reads.some((read) => read.isFetching && isOld(read));
  const [{ error, failureReason } = {}] = unread;
  return {
    areCurrent: !unread.length && !isAwaited,
    problem: unread.length
      ? makeReadErrorCard(error ?? failureReason, () => Promise.all(unread.map(refetchOnce)), {
          key: 'amounts_error',
        })
      : undefined,
  };
}
