/*
 * Adds a vertical arrow on x 16 to the shared tray outline.
 */
import { line } from '../draw';
import { arrow, tray } from '../shapes';

export const UploadTrayIcon = () => line(tray) + line(arrow(16, 20.5, 16, 4, 6.4));
