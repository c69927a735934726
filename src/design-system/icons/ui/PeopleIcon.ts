/*
 * The right shoulder line starts at x=18, clear of the left figure.
 */
import { line, ring } from '../draw';

export const PeopleIcon = () =>
  ring(10, 10, 5) + ring(22, 10, 5) + line('M4 26V20A6 6 0 0 1 16 20V26M18 15.6A6 6 0 0 1 28 20V26');
