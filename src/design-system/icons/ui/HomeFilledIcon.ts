/*
 * The door hole reaches y = 28, past the wall's end at 26, so the doorway stays open below.
 */
import { box, cut, grow, line } from '../draw';
import { roof } from '../shapes';

export const HomeFilledIcon = () =>
  line(roof) + cut(grow('M6 12.6L16 5L26 12.6V26H6Z'), box(14.3, 19.7, 17.7, 28));
