/*
 * Spans x=4 to 28, longer than RightIcon's 6 to 26.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LongRightIcon = () => line(arrow(4, 16, 28, 16, 6));
