/*
 * Draws one chain link and reuses it, turned 180 degrees.
 */
import { line, turn } from '../draw';

export function LinkIcon() {
  const upper = line('M16 7.9L18.22 5.68A5.73 5.73 0 0 1 26.32 13.78L22.34 17.76A5.73 5.73 0 0 1 14 17.5');
  return upper + turn(upper, 180);
}
