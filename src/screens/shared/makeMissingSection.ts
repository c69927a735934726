import type { ScreenSection } from '@/framework/content/types';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';
import { makeSpinnerSection } from './makeSpinnerSection';

/** Replaces content without data: an error card with a retry after a failed read, otherwise a spinner. */
export const makeMissingSection = (
  { error, refetch }: { error: unknown; refetch: () => unknown },
  card?: ReadErrorCard,
): ScreenSection =>
  error ? { key: 'error', data: [makeReadErrorCard(error, refetch, card)] } : makeSpinnerSection();
