import { makeSpinner } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import type { Reading } from '@/screens/shared/queryState';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';

/** Makes the item to show while a read has no data: an error card after a failure, otherwise a spinner. */
export function useMissingCard() {
  const makeErrorCard = useReadErrorCard();
  return (
    { error, refetch }: Pick<Reading<unknown>, 'error' | 'refetch'>,
    size: 'small' | 'large',
  ): ContentItem => (error ? makeErrorCard(error, refetch) : makeSpinner('loading', size));
}
