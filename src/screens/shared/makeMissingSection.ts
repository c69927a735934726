import type { ScreenSection } from '@/framework/content/types';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';
import { makeSpinnerSection } from './makeSpinnerSection';

/** Stands where data is missing: the read failed, or its answer is still on its way. */
export const makeMissingSection = (
  { error, refetch }: { error: unknown; refetch: () => unknown },
  card?: ReadErrorCard,
): ScreenSection =>
  error
    ? { type: 'blank', key: 'error', data: [makeReadErrorCard(error, refetch, card)] }
    : makeSpinnerSection();
