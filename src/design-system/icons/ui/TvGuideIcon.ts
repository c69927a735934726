/*
 * Puts listing rows at y 11, 15 and 19 inside a screen, with ticks dividing them.
 */
import { frame, line } from '../draw';

export const TvGuideIcon = () =>
  frame(3, 6, 29, 24) +
  line('M11 26H21M8 11H10M8 15H10M8 19H10M13 11H24M13 15H24M13 19H24M15 11V15M22 15V19');
