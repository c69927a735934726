/*
 * Three parallel diagonals shorten towards the lower-right corner, using a thinner stroke.
 */
import { line } from '../draw';

export const ExpandInputBoxIcon = () =>
  line('M13.3 27.5L27.5 13.3M18.5 27.3L27.3 18.5M23.5 27.3L27.3 23.5', 4 / 3);
