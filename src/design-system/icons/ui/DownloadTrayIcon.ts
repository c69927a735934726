/*
 * Arrow dropping from y = 4 to 20.5 into the shared tray.
 */
import { line } from '../draw';
import { arrow, tray } from '../shapes';

export const DownloadTrayIcon = () => line(tray) + line(arrow(16, 4, 16, 20.5, 6.4));
