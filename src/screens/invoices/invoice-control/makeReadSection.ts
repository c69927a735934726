import type { ScreenSection } from '@/framework/content/types';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';

/** Stands where an answer is missing: it is on its way, or couldn't be read. */
export const makeReadSection = ({
  isPending,
  error,
  refetch,
}: {
  isPending: boolean;
  error: unknown;
  refetch: () => unknown;
}): ScreenSection => ({
  type: 'blank',
  key: 'read',
  data: [
    isPending
      ? { type: 'activityIndicator', key: 'loading', props: { size: 'large' } }
      : makeReadErrorCard(error, refetch),
  ],
});
