import type { EntryTable } from '../types';

export const overlays: EntryTable = {
  Modal: () => import('./Modal'),
  Snackbar: () => import('./Snackbar'),
  BottomSheet: () => import('./BottomSheet'),
  FeedbackScreen: () => import('./FeedbackScreen'),
  Tooltip: () => import('./Tooltip'),
  WarningBanner: () => import('./WarningBanner'),
};
