import { getString, type TextKey } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { ScreenSection } from '@/framework/content/types';

/** What a screen is about, in a sentence or two. */
export const makeIntroduction = (text: TextKey): ScreenSection => ({
  key: 'introduction',
  data: [makeText('body', getString(text))],
});
