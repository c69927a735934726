/*
 * Draws a dial with hands meeting at 16, 16 and strap lines above and below.
 */
import { line, ring } from '../draw';

export const WatchIcon = () =>
  ring(16, 16, 9) + line('M16 11.5V16L19 19M11 4V9.5M21 4V9.5M11 22.5V28M21 22.5V28');
