import type { EntryTable } from '../types';

export const controls: EntryTable = {
  Button: () => import('./Button'),
  ButtonBlocks: () => import('./ButtonBlocks'),
  QuickActions: () => import('./QuickActions'),
  FormControls: () => import('./FormControls'),
  TextField: () => import('./TextField'),
  SegmentedButton: () => import('./SegmentedButton'),
};
