/*
 * Swaps SortDownIcon's start and end, so the arrow points up.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const SortUpIcon = () => line(arrow(16, 26, 16, 6, 4));
