/*
 * Frames two rows of film holes around a left arrow and its dash.
 */
import { frame, line, move } from '../draw';
import { arrow } from '../shapes';

export function MovieArchiveIcon() {
  // Strokes 1 unit long; move repeats the row 14 lower, at y=23.
  const holes = 'M8 9h1M13 9h1M18 9h1M23 9h1';
  return frame(2, 4, 30, 28) + line(`${holes}${move(holes, 0, 14)}${arrow(16.5, 16, 9, 16, 3)}M20 16H23.5`);
}
