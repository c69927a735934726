import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';

/** Stands in for an overview that couldn't be read. */
export function useOverviewError() {
  const makeReadErrorCard = useReadErrorCard();
  const card = { title: getString('generic_error_message'), key: 'sub_data_error' };
  return (error: unknown, refetch: () => unknown): ScreenSection[] => [
    { key: 'error', data: [makeReadErrorCard(error, refetch, card)] },
  ];
}
