import { clipboard } from './clipboard';
import { fileName } from './fileName';
import { recorder } from './recorder';
import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';
import type { Share } from './types';

export const share: Share = {
  hasSheet: false,
  text(text, title) {
    recorder.record('share', 'text', text, title);
    return new Promise((resolve) => {
      const copy = () => {
        clipboard.setText(text);
        resolve();
      };
      openSystemDialog({
        title: title ?? systemText('share'),
        message: text,
        buttons: [
          { text: systemText('close'), style: 'cancel', onPress: resolve },
          { text: systemText('copy'), onPress: copy },
        ],
        cancelable: true,
        onDismiss: resolve,
      });
    });
  },
  async file({ name, mimeType, content }) {
    recorder.record('share', 'file', { name, mimeType });
    const bytes = Uint8Array.from(atob(content), (sign) => sign.charCodeAt(0));
    const link = document.createElement('a');
    link.href = URL.createObjectURL(new Blob([bytes], { type: mimeType }));
    link.download = fileName(name);
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
};
