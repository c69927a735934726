import { localTexts } from './localTexts';
import type { Files } from './types';

const texts = localTexts('file:');

export const files: Files = {
  list: async () => texts.keys(),
  async read(name) {
    const text = texts.get(name);
    if (text === null) throw new Error(`There is no file ${name}`);
    return text;
  },
  remove: async (name) => texts.remove(name),
};
