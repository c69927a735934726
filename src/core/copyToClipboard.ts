import { clipboard } from '@/platform/clipboard';

export function copyToClipboard(text: string): void {
  clipboard.setText(text);
}
