/*
 * Swaps LockFilledClosedIcon's solid body for a frame with identical corners.
 */
import { frame, line } from '../draw';
import { shackle } from '../shapes';

export const LockOutlineClosedIcon = () => frame(6, 14, 26, 29) + line(shackle);
