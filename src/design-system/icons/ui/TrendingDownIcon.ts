/*
 * Strokes a zigzag falling to 26,21, the corner of its arrowhead.
 */
import { line } from '../draw';

export const TrendingDownIcon = () => line('M6 11L12 17L17 12L26 21M26 17V21H22');
