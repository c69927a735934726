import { useEffect } from 'react';
import { closeSystemDialogs, openSystemDialog } from './simulated-phone/systemDialog';
import type { ShowDialog } from './types';

export const showDialog: ShowDialog = (title, message, buttons, options) =>
  openSystemDialog({ title, message, buttons, ...options });

/** Dialogs live as long as the app that asked for them. */
export function DialogHost() {
  useEffect(() => closeSystemDialogs, []);
  return null;
}
