import { getString } from '@/core/texts/getString';
import { showDialog } from '@/platform/dialog';

interface Confirmation {
  header?: string;
  textBody: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm?: () => void;
  onCancel?: () => void;
}

/** Asks before something is lost. A tap beside the dialog closes it and does nothing. */
export function confirmPrompt({
  header = '',
  textBody,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
}: Confirmation): void {
  showDialog(
    header,
    textBody,
    [
      { text: cancelText ?? getString('generic_cancel'), style: 'cancel', onPress: onCancel },
      { text: confirmText ?? getString('generic_confirm'), style: 'destructive', onPress: onConfirm },
    ],
    { cancelable: true },
  );
}
