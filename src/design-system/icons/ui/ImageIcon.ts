/*
 * Mountain lines end at 4.5 and 27.5, inside the frame's border.
 */
import { disc, frame, line } from '../draw';

export const ImageIcon = () =>
  frame(3, 6, 29, 26) + disc(18.5, 13.5, 1.5) + line('M4.5 21.5L12 14L20 22M18 20L23 16L27.5 19.6');
