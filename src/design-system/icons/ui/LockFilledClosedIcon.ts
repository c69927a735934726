/*
 * Sets the shared closed shackle on a solid body.
 */
import { box, line } from '../draw';
import { shackle } from '../shapes';

export const LockFilledClosedIcon = () => box(6, 14, 26, 29, 1) + line(shackle);
