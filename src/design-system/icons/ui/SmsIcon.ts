/*
 * Frames a bubble with a small tail and three dots 4.5 apart.
 */
import { disc, frame, grow } from '../draw';

export const SmsIcon = () =>
  frame(4, 7, 28, 25) +
  grow('M20.2 24.5H23.5V27.8Z', 0.5) +
  [11.5, 16, 20.5].map((x) => disc(x, 16, 1.5)).join('');
