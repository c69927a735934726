/*
 * Swaps LeftIcon's endpoints, with a head of 8 instead of 8.2.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const RightIcon = () => line(arrow(6, 16, 26, 16, 8));
