/*
 * Joins three rings with links that start near their edges, not their centres.
 */
import { line, ring } from '../draw';

export const ShareIcon = () =>
  ring(24, 9, 5) +
  ring(24, 23, 5) +
  ring(8, 16.5, 5) +
  line('M11.6 14.8L20.4 10.7M11.7 18L20.3 21.5', 2, 'flat');
