/*
 * Headset: the band ends inside both ear pads, and the boom reaches the microphone at x = 20.
 */
import { frame, line } from '../draw';

export const CustomerServiceIcon = () =>
  line('M6 14A10 10 0 0 1 26 14M26 20V25.5H20') +
  frame(3, 13, 9, 21) +
  frame(23, 13, 29, 21) +
  frame(12, 23, 20, 28);
