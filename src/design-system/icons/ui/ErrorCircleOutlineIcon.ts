/*
 * Single-colour version; its cross sits half a unit lower than the filled one's.
 */
import { line, move, ring } from '../draw';
import { crossMark } from '../shapes';

export const ErrorCircleOutlineIcon = () => ring(16, 16, 13) + line(move(crossMark, 0, 0.5));
