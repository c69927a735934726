/*
 * Puts the bracket on the left, with the arrow leaving rightwards to x=27.5.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LogOutIcon = () => line(`M9.5 6H4V26H9.5${arrow(11, 15.9, 27.5, 15.9, 6.4)}`);
