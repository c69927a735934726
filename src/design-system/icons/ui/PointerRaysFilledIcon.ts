/*
 * Scales the hand before moving it, so the offset itself is not scaled.
 */
import { box, move, scale } from '../draw';
import { softHand, tapRays } from '../laterShapes';

export const PointerRaysFilledIcon = () =>
  move(scale(softHand(), 0.79, 0, 0), 4.47, 6.13) + box(13, 25.6, 23.1, 29, 1) + tapRays();
