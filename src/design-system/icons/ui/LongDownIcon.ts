/*
 * Runs the shared arrow down x=16, from y=4 to y=28.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LongDownIcon = () => line(arrow(16, 4, 16, 28, 6));
