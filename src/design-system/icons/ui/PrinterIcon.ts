/*
 * Combines the body with an upper sheet, a lower tray and a small disc.
 */
import { disc, frame, line } from '../draw';

export const PrinterIcon = () =>
  line('M9 22H4V12H28V22H23M9 12V4H23V12') + frame(8, 18, 24, 29) + disc(24, 16, 1);
