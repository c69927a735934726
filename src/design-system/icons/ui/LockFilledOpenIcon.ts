/*
 * Same body as LockFilledClosedIcon, but the shackle's right leg stops at y=9.
 */
import { box, line } from '../draw';

export const LockFilledOpenIcon = () => box(6, 14, 26, 29, 1) + line('M11 15V9A5 5 0 0 1 21 9');
