/*
 * Four frames, each 11 wide and high, stand two units apart.
 */
import { frame } from '../draw';

export const AppsIcon = () =>
  frame(4, 4, 15, 15) + frame(17, 4, 28, 15) + frame(4, 17, 15, 28) + frame(17, 17, 28, 28);
