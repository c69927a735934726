/*
 * Filled cloth beside a pole that is stroked, as in the outline version.
 */
import { grow, line } from '../draw';
import { flag } from '../laterShapes';

export const FlagFilledIcon = () => grow(flag) + line('M7 10V27');
