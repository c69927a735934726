/*
 * Shifts the grown funnel down by 0.42; SortOutlineIcon strokes it unshifted.
 */
import { grow, move } from '../draw';
import { funnel } from '../laterShapes';

export const SortFilledIcon = () => move(grow(funnel), 0, 0.42);
