import type { EntryTable } from '../types';

export const text: EntryTable = {
  Colors: () => import('./Colors'),
  Text: () => import('./Text'),
  TextStyles: () => import('./TextStyles'),
  SkeletonLoading: () => import('./SkeletonLoading'),
  HTMLText: () => import('./HTMLText'),
  Pressable: () => import('./Pressable'),
};
