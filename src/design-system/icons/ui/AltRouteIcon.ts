/*
 * The road winds down from the arrow's tip; two short dashes mark the straight way.
 */
import { line } from '../draw';

export const AltRouteIcon = () =>
  line('M11 9L16 4L21 9M16 4V10.5C16 14.5 21 13 21 17V20C21 24 16 22.5 16 26.5V28M16 16.5V17M16 20V20.5');
