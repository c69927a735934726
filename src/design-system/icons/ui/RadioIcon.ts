/*
 * Frames a ringed speaker and two short lines, with a slanted aerial on top.
 */
import { frame, line, ring } from '../draw';

export const RadioIcon = () =>
  frame(4, 9, 28, 27) + ring(19.25, 18, 4.75) + line('M22 10L13 4M9 16H12M9 20H12');
