/*
 * Points down x=16 from y=6 to 26, with a head of 4.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const SortDownIcon = () => line(arrow(16, 6, 16, 26, 4));
