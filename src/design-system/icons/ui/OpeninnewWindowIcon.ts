/*
 * Overlaps a window frame with a partial one behind and a diagonal arrow.
 */
import { frame, line } from '../draw';

export const OpeninnewWindowIcon = () =>
  frame(9, 3, 29, 23) + line('M9 10H4V28H22V23', 2, 'flat') + line('M15 17L24 8M19 8H24V13');
