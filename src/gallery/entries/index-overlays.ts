import type { EntryTable } from '../types';

export const overlays: EntryTable = {
  Modal: () => import('./Modal'),
  Snackbar: () => import('./Snackbar'),
  BottomSheet: () => import('./BottomSheet'),
  FeedbackLayout: () => import('./FeedbackLayout'),
  Tooltip: () => import('./Tooltip'),
  WarningBanner: () => import('./WarningBanner'),
};
