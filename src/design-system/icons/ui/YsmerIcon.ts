/*
 * Draws a whole cloud before a partly hidden one, with a small disc beside them.
 */
import { cut, disc, line, move, solid } from '../draw';
import { cloud } from '../shapes';

export function YsmerIcon() {
  const front = move(cloud, 0, 1);
  const behind = line('M5.4 16.6A3 3 0 0 1 7.2 11A5 5 0 0 1 17.1 10.2V13');
  // The front cloud's solid shape is cut from the rear line, or that line would show through the
  // front outline.
  return cut(behind, solid(front)) + line(front) + disc(25, 8, 3);
}
