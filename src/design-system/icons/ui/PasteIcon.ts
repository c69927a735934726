/*
 * Stops the back sheet at 8.3, leaving a gap before the front frame.
 */
import { frame, line } from '../draw';

export const PasteIcon = () => line('M20 8.3V4H4V20H8.3M17 18H23M17 22H23') + frame(11, 11, 29, 29);
