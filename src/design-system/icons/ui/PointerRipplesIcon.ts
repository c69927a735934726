/*
 * Uses one palm and one cuff path for both layers, so the white fill stays aligned with its
 * outline.
 */
import { line, move, scale, solid } from '../draw';
import { tapRipples } from '../laterShapes';
import { hand } from '../shapes';

export function PointerRipplesIcon() {
  const palm = move(scale(hand, 0.65, 0, 0), 7.06, 9.37);
  const cuff = 'M14.7 25.3H22.5V28H14.7Z';
  return [[solid(palm) + solid(cuff), 'white'], line(palm) + line(cuff) + tapRipples()] as const;
}
