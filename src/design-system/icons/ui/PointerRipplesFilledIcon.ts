/*
 * Scales softHand to 0.7, smaller than PointerRaysFilledIcon's 0.79, then adds cuff and ripples.
 */
import { box, move, scale } from '../draw';
import { softHand, tapRipples } from '../laterShapes';

export const PointerRipplesFilledIcon = () =>
  move(scale(softHand(), 0.7, 0, 0), 7.14, 8.9) + box(14.7, 26.1, 23.6, 29, 1) + tapRipples();
