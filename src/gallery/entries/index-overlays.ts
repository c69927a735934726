import type { EntryTable } from '../types';

export const overlays: EntryTable = {
  Tooltip: () => import('./Tooltip'),
};
