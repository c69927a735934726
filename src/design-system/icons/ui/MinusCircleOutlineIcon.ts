/*
 * Strokes the bar that MinusCircleFilledIcon cuts, inside a ring.
 */
import { line, ring } from '../draw';

export const MinusCircleOutlineIcon = () => ring(16, 16, 13) + line('M11 16H21');
