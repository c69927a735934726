/*
 * Ends at y=4, and y grows downwards, so the arrow points up.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LongUpIcon = () => line(arrow(16, 28, 16, 4, 6));
