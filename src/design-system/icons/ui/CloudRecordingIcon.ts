/*
 * Cloud with an upward arrow over a recorder box. The cloud ends stop at y = 18.1, above the box
 * top at 20.
 */
import { disc, frame, line } from '../draw';
import { arrow } from '../shapes';

export const CloudRecordingIcon = () =>
  line('M4.7 18.1A5.5 5.5 0 0 1 9.06 10.02A7 7 0 0 1 22.94 10.02A5.5 5.5 0 0 1 27.3 18.1') +
  line(arrow(16, 17, 16, 11, 3)) +
  frame(7, 20, 25, 29) +
  disc(12.2, 24.7, 1.2) +
  line('M15.5 24.7H20.5');
