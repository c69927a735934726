import type { EntryTable } from '../types';

export const controls: EntryTable = {
  Button: () => import('./Button'),
  ButtonBlocks: () => import('./ButtonBlocks'),
};
