/*
 * Puts a tick where DownloadTrayIcon has its arrow, over the same tray.
 */
import { line } from '../draw';
import { tray } from '../shapes';

export const DownloadCompleteTrayIcon = () => line(tray) + line('M10 14.6L14.9 20.1L23 11');
