import { type Answer, checkAll, getFreshnessForOrder } from '@/core/cache/freshness';
import { makeReadErrorCard } from './makeReadErrorCard';
import { refetchOnce } from './queryState';

/**
 * For the reads with the prices, fees and bills that a customer orders or pays on. What was read on an earlier visit may
 * have changed, so nothing is sent while it is read again, nor after that has failed: then `problem` says so, with a retry.
 */
export function checkAmounts(...reads: Answer[]) {
  const { state, unread, error } = checkAll(reads, getFreshnessForOrder);
  const retry = () => Promise.all(unread.map(refetchOnce));
  return {
    areCurrent: state === 'current',
    problem: state === 'unread' ? makeReadErrorCard(error, retry, { key: 'amounts_error' }) : undefined,
  };
}
