import { getUnpaid } from './mergeTransactions';
import { useAllMergedTransactions } from './useAllMergedTransactions';

/** What is still to be paid and not in debt collection, the newest month first. */
export function useUnpaidTransactions(disabled?: boolean) {
  const all = useAllMergedTransactions(disabled);
  return { ...all, data: getUnpaid(all.data) };
}
