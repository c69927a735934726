/*
 * Stacks two opposite arrows: rightwards at y=11, leftwards at y=21.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const SortHorizontalIcon = () => line(arrow(6, 11, 26, 11, 4)) + line(arrow(26, 21, 6, 21, 4));
