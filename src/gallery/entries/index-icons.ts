import type { EntryTable } from '../types';

export const icons: EntryTable = {
  ProductPictures: () => import('./ProductPictures'),
};
