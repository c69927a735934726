/*
 * Low box with two lights; its feet start one unit inside the bottom edge.
 */
import { disc, frame, line } from '../draw';

export const JorvoBoxIcon = () =>
  frame(3, 9, 29, 22) + disc(12, 16, 2) + disc(20, 16, 2) + line('M9 21V23M23 21V23');
