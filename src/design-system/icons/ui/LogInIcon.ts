/*
 * The arrow continues the bracket's path string, so it must begin with a move command.
 */
import { line } from '../draw';
import { arrow } from '../shapes';

export const LogInIcon = () => line(`M22 6H27.5V26H22${arrow(4, 16.1, 20.5, 16.1, 6.4)}`);
