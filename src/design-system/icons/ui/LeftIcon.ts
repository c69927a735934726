/*
 * Draws an arrow leftwards along y=16, from x=26 to x=6.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LeftIcon = () => line(arrow(26, 16, 6, 16, 8.2));
