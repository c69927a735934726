/*
 * Single-colour warning: the exclamation mark is cut out, not painted.
 */
import { cut, disc, grow, line } from '../draw';
import { triangle } from '../shapes';

export const CriticalFilledFlatIcon = () => cut(grow(triangle, 2), line('M16 11V18'), disc(16, 22.5, 1.275));
