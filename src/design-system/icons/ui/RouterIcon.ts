/*
 * Fans two arcs, radii 7 and 13, from the disc's centre at 16,18.
 */
import { arc, disc, line } from '../draw';

export const RouterIcon = () =>
  line('M10 18H5V25H27V18H22') +
  disc(16, 18, 2) +
  line(arc(16, 18, 7, -43, 43)) +
  line(arc(16, 18, 13, -43, 43));
