import { checkFreshness, getFreshnessForOrder, type QueryStates } from '@/core/cache/freshness';
import { makeReadErrorCard } from '../reading/makeReadErrorCard';
import { refetchOnce } from '../reading/queryState';

/**
 * For the reads with the prices, fees and bills that a customer orders or pays on, as they may have changed since an
 * earlier visit. The button waits until `areCurrent` holds. If they couldn't be read again, `problem` is a card that says
 * so, with a retry.
 */
export function checkAmounts(answers: QueryStates) {
  const { state, unread, error } = checkFreshness(answers, getFreshnessForOrder);
  const retry = () => Promise.all(unread.map(refetchOnce));
  return {
    areCurrent: state === 'current',
    problem: state === 'unread' ? makeReadErrorCard(error, retry, { key: 'amounts_error' }) : undefined,
  };
}
