import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';

/**
 * Opens a web page in a tab of its own. Safari blocks the tab if an answer of a service was awaited since the press; the
 * customer then presses once more.
 */
export function openTab(url: string) {
  // With "noopener" a blocked tab would look like one that opened.
  const tab = window.open(url, '_blank');
  if (tab) {
    tab.opener = null;
    return;
  }
  openSystemDialog({
    title: systemText('newTab'),
    buttons: [
      { text: systemText('cancel'), style: 'cancel' },
      { text: systemText('open'), onPress: () => window.open(url, '_blank', 'noopener') },
    ],
  });
}
