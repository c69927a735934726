import type { EntryTable } from '../types';

export const media: EntryTable = {
  Film: () => import('./Film'),
  Image: () => import('./Image'),
  StatusTag: () => import('./StatusTag'),
  Circles: () => import('./Circles'),
  IllustratedRows: () => import('./IllustratedRows'),
  ProductIllustrations: () => import('./ProductIllustrations'),
  SmallParts: () => import('./SmallParts'),
};
