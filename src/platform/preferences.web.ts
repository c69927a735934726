import { localTexts } from './localTexts';
import type { NativePreferencesModule } from './types';

const texts = localTexts('preference:');

export const nativePreferencesModule: NativePreferencesModule = {
  getPreferences: async () => Object.fromEntries(texts.keys().map((key) => [key, texts.get(key) ?? ''])),
  getPreference: async (key) => texts.get(key),
  setPreference: texts.set,
  removePreference: texts.remove,
};
