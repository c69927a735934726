/*
 * Crosses two diagonals, 11 units wide and high, at 16,16.
 */
import { line } from '../draw';

export const RemoveIcon = () => line('M10.5 10.5L21.5 21.5M21.5 10.5L10.5 21.5');
