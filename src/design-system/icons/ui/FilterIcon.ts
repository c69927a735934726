/*
 * Two slider rows; each line reaches half a unit into its ring, such as 7.5 against 7.
 */
import { line, ring } from '../draw';

export const FilterIcon = () =>
  ring(12, 10, 5) + ring(20, 22, 5) + line('M4 10H7.5M16.5 10H28M4 22H15.5M24.5 22H28');
