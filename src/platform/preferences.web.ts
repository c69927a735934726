import { localTexts } from './localTexts';
import type { NativePreferencesModule } from './types';

const texts = localTexts('preference:');

export const nativePreferencesModule: NativePreferencesModule = {
  getPreferences: async () => Object.fromEntries(texts.keys().map((key) => [key, texts.get(key) ?? ''])),
  getPreference: async (key) => texts.get(key),
  setPreference(key, text) {
    try {
      texts.set(key, text);
    } catch (error) {
      // The browser's store may be full. As on a phone, the app goes on with what it holds in memory.
      console.warn(`Preference ${key} was not saved:`, error);
    }
  },
  removePreference: texts.remove,
};
