/*
 * The cross has the same end points as in the filled icon.
 */
import { line } from '../draw';
import { backspaceKey } from '../laterShapes';

export const BackspaceIcon = () => line(backspaceKey) + line('M15 13L21 19M21 13L15 19');
