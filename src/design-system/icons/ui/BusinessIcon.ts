/*
 * The door's sides end at y 28, on the frame's lower line.
 */
import { frame, line } from '../draw';

export const BusinessIcon = () =>
  frame(7, 3, 25, 29) + line('M13 8.33H19M13 13.33H19M13 18.33H19M14.15 28V23.4H17.85V28');
