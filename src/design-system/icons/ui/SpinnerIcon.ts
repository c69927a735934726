/*
 * Returns twelve spokes, 30 degrees apart, as an array rather than one string.
 */
import { line, turn } from '../draw';

export const SpinnerIcon = () =>
  Array.from({ length: 12 }, (_, i) => turn(line('M16 3.035V8.225', 2.07), 30 * i));
