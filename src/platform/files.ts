import { File, Paths } from 'expo-file-system';
import type { Files } from './types';

export const files: Files = {
  list: async () =>
    Paths.document
      .list()
      .filter((entry) => entry instanceof File)
      .map(({ name }) => name),
  read: (name) => new File(Paths.document, name).text(),
  remove: async (name) => new File(Paths.document, name).delete(),
};
