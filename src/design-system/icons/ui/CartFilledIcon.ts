/*
 * Handle, basket and wheels are separate pieces because only the handle and axle are stroked.
 */
import { disc, grow, line } from '../draw';

export const CartFilledIcon = () =>
  line('M4 5H6.8L8 9') +
  grow('M7.8 9L10.4 19H25.4L28 9Z') +
  disc(12, 24, 3) +
  disc(23, 24, 3) +
  line('M14 24H21');
