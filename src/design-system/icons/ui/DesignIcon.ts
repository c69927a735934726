/*
 * Crosses a pencil and a brush, with the brush in front.
 */
import { cut, grow, line, turn } from '../draw';

export function DesignIcon() {
  // All three paths are drawn upright around x = 16, so opposite 45-degree turns make them cross.
  const pencil = 'M13.5 6.5L16 0.5L18.5 6.5V30H13.5ZM13.5 25.5H18.5';
  const handle = 'M14 12H18L17.4 30A1.4 1.4 0 0 1 14.6 30Z';
  const tuft = 'M14 12C11.5 8 15.5 6 16 0.5C17.5 3 20.5 8 18 12Z';
  // Cutting the widened handle out of the pencil first leaves a gap where the brush passes over.
  return cut(line(turn(pencil, -45)), grow(turn(handle, 45), 2.5)) + line(turn(handle + tuft, 45));
}
