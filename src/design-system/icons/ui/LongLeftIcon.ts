/*
 * Swapping LongRightIcon's two x values makes the arrow point left.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LongLeftIcon = () => line(arrow(28, 16, 4, 16, 6));
