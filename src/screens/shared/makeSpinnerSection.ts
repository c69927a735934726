import type { ScreenSection } from '@/framework/content/types';

/** Fills a screen, or a part of it, until its data has come. */
export const makeSpinnerSection = (): ScreenSection => ({
  type: 'blank',
  key: 'loading',
  data: [{ type: 'activityIndicator', key: 'loading', props: { size: 'large' } }],
});
