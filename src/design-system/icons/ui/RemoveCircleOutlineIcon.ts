/*
 * Strokes the shared crossMark, where RemoveCircleFilledIcon cuts its own diagonals.
 */
import { line, ring } from '../draw';
import { crossMark } from '../shapes';

export const RemoveCircleOutlineIcon = () => ring(16, 16, 13) + line(crossMark);
