/*
 * Frames a solid bar with two slanted strokes above and a play triangle below.
 */
import { box, frame, grow, line } from '../draw';

export const MoviesIcon = () =>
  frame(3, 5, 29, 27) +
  box(4, 10, 28, 12) +
  line('M9.5 10.5L13.5 6.5M19.5 10.5L23.5 6.5', 2, 'flat') +
  grow('M14 15L18.6 18L14 21Z', 0.5);
