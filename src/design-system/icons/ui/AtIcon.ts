/*
 * The stroke descends beside the ring, hooks up, then circles anticlockwise to the lower right.
 */
import { line, ring } from '../draw';

export const AtIcon = () =>
  line('M20.2 11.8V17.6A2.9 2.9 0 0 0 26 17.6V16A10 10 0 1 0 21.5 24.35') + ring(16, 16, 5.2);
