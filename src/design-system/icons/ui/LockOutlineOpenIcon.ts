/*
 * The shackle ends at 21,9, short of the frame's top at 14.
 */
import { frame, line } from '../draw';

export const LockOutlineOpenIcon = () => frame(6, 14, 26, 29) + line('M11 15V9A5 5 0 0 1 21 9');
