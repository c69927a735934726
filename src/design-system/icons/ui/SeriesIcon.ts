/*
 * Stacks two lines above the frame, the upper one shorter.
 */
import { frame, grow, line } from '../draw';

export const SeriesIcon = () =>
  frame(4, 12, 28, 28) + grow('M14.2 17.5L18 20L14.2 22.5Z') + line('M8 9H24M11 5H21');
