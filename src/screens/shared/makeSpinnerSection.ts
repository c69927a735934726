import type { ScreenSection } from '@/framework/content/types';

/** A section with a spinner, for a screen whose data is loading. */
export const makeSpinnerSection = (): ScreenSection => ({
  type: 'blank',
  key: 'loading',
  data: [{ type: 'activityIndicator', key: 'loading', props: { size: 'large' } }],
});
