/*
 * Splits the stem at 16,12.5 into two mirrored curves towards the lower rings.
 */
import { line, ring } from '../draw';

export const RoutingIcon = () =>
  ring(16, 7, 4) +
  ring(8, 25, 4) +
  ring(24, 25, 4) +
  line('M16 10.5V12.5C16 17.5 8 15.5 8 21.5M16 12.5C16 17.5 24 15.5 24 21.5', 2, 'flat');
