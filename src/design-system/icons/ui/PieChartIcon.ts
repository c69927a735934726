/*
 * Offsets the quarter slice's corner to 19,13, detaching it from the pie at 15,17.
 */
import { line } from '../draw';

export const PieChartIcon = () => line('M15 17V6A11 11 0 1 0 26 17ZM19 13V4A9 9 0 0 1 28 13Z');
