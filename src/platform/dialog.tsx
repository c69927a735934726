import { Alert } from 'react-native';
import type { ShowDialog } from './types';

export const showDialog: ShowDialog = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options);

/** The phone shows its dialogs itself. */
export const DialogHost = () => null;
