/*
 * The mountain cuts run to the box's sides, so two strips are added back to close the border.
 */
import { box, cut, disc, line } from '../draw';

export const ImageFilledIcon = () =>
  cut(box(3, 6, 29, 26, 2), disc(18.5, 13.5, 1.5), line('M3 23L12 14L20 22'), line('M18 20L23 16L29 20.8')) +
  box(3, 10, 5, 24) +
  box(27, 10, 29, 24);
