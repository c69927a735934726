/*
 * Stands two opposite arrows side by side: up at x=11, down at x=21.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const SortIcon = () => line(arrow(11, 26, 11, 6, 4)) + line(arrow(21, 6, 21, 26, 4));
