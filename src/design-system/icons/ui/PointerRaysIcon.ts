/*
 * Builds the palm and cuff paths once, so the white backing and the outline drawn over it share
 * the same geometry.
 */
import { line, move, scale, solid } from '../draw';
import { tapRays } from '../laterShapes';
import { hand } from '../shapes';

export function PointerRaysIcon() {
  const palm = move(scale(hand, 0.78, 0, 0), 3.78, 5.84);
  const cuff = 'M13 24.95H22.3V28H13Z';
  return [[solid(palm) + solid(cuff), 'white'], line(palm) + line(cuff) + tapRays()] as const;
}
