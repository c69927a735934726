/*
 * Axes and trend line share one path; the trend ends in its arrowhead's corner.
 */
import { line } from '../draw';

export const GraphIcon = () => line('M4 5V28H28M8 21L14 15L19 20L28 10.5M23 10.5H28V15.5');
