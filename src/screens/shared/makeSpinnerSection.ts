import { makeSpinner } from '@/framework/content/commonItems';
import type { ScreenSection } from '@/framework/content/types';

/** A section with a spinner, for a screen whose data is loading. */
export const makeSpinnerSection = (): ScreenSection => ({
  key: 'loading',
  data: [makeSpinner('loading', 'large')],
});
