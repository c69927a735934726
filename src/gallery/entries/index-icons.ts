import type { EntryTable } from '../types';

export const icons: EntryTable = {
  InterfaceIcons: () => import('./InterfaceIcons'),
  ProductPictures: () => import('./ProductPictures'),
};
