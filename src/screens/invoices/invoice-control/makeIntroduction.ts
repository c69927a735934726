import { getString, type TextKey } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';

/** What a screen is about, in a sentence or two. */
export const makeIntroduction = (text: TextKey): ScreenSection => ({
  type: 'blank',
  key: 'introduction',
  data: [{ type: 'descriptionText', key: 'body', props: { description: getString(text) } }],
});
