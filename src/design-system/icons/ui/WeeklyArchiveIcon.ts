/*
 * Draws a block arrow pointing left, its tail left open at x 26.
 */
import { line } from '../draw';

export const WeeklyArchiveIcon = () => line('M26 12H19V6.2L6.4 16L19 25.8V20H26');
