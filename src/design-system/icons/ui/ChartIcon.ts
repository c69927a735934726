/*
 * Tree of one parent and three children; connectors run one unit into the rings, 13 against 9 + 5
 * = 14.
 */
import { line, ring } from '../draw';

export const ChartIcon = () =>
  ring(16, 9, 5) +
  ring(7, 24, 4) +
  ring(16, 24, 4) +
  ring(25, 24, 4) +
  line('M16 13V21M7 21V17H25V21', 2, 'flat');
