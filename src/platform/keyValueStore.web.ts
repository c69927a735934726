import { localTexts } from './localTexts';
import type { KeyValueStore } from './types';

const texts = localTexts('store:');

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => texts.get(key),
  setItem: async (key, value) => texts.set(key, value),
  removeItem: async (key) => texts.remove(key),
};
