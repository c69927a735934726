/*
 * Strokes the cross that SecurityOffIcon cuts, as a single path.
 */
import { line } from '../draw';
import { shield } from '../shapes';

export const SecurityOffOutlineIcon = () => line(shield) + line('M13 13L19 19M19 13L13 19');
