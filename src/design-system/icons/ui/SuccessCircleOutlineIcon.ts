/*
 * Strokes the shared tick in a ring instead of on a disc.
 */
import { line, ring } from '../draw';
import { tick } from '../shapes';

export const SuccessCircleOutlineIcon = () => ring(16, 16, 13) + line(tick);
