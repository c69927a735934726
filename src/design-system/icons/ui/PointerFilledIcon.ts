/*
 * Sets a solid cuff box under the shared softHand shape.
 */
import { box } from '../draw';
import { softHand } from '../laterShapes';

export const PointerFilledIcon = () => softHand() + box(10.8, 24.7, 23.6, 29, 1);
