import { recorder } from './recorder';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setText(text) {
    recorder.record('clipboard', 'setText', text);
    navigator.clipboard?.writeText(text).catch((error) => console.warn('The text was not copied:', error));
  },
};
