import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setText(text) {
    setStringAsync(text).catch((error) => console.warn('The text was not copied:', error));
  },
};
