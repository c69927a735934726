/*
 * Flat ends at x 10 and 22 meet the rings without entering their holes.
 */
import { line, ring } from '../draw';

export const BranchIcon = () =>
  ring(7, 11, 4) +
  ring(25, 11, 4) +
  ring(25, 21, 4) +
  line('M10 11H22M10 11H11A3 3 0 0 1 14 14V18A3 3 0 0 0 17 21H22', 2, 'flat');
