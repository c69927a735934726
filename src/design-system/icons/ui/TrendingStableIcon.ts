/*
 * Runs a level arrow along y=15.5, pointing right.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const TrendingStableIcon = () => line(arrow(4.5, 15.5, 27.5, 15.5, 3.5));
