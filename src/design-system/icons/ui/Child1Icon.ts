/*
 * Child's head with solid hair above a slanted fringe, over a shoulder arc.
 */
import { cut, disc, line, ring, solid } from '../draw';

export function Child1Icon() {
  const head = disc(16.2, 11.2, 7.2);
  // Covers everything below the fringe; at x = 16 its edge is y = 10.3, so cutting it leaves only
  // hair.
  const face = solid('M0 18.8L32 1.8V32H0Z');
  return ring(16.2, 11.2, 7.2) + cut(head, face) + line('M10.4 13.3L25.2 5.4M5 27A10.5 10 0 0 1 26 27');
}
