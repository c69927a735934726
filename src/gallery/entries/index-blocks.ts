import type { EntryTable } from '../types';

export const blocks: EntryTable = {
  Carousel: () => import('./Carousel'),
  StackLayout: () => import('./StackLayout'),
};
