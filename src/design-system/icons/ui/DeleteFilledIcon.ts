/*
 * The cross is cut from the solid tag as two separate strokes.
 */
import { cut, grow, line } from '../draw';

export const DeleteFilledIcon = () =>
  cut(grow('M10 8H28V24H10L4 16Z'), line('M15 13L21 19'), line('M21 13L15 19'));
