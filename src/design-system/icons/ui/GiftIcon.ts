/*
 * The two bow rings overlap from 15 to 17, exactly the ribbon's width.
 */
import { box, frame, line, ring } from '../draw';

export const GiftIcon = () =>
  frame(5, 10, 27, 18) + line('M8 17V27H24V17') + box(15, 11, 17, 27) + ring(13, 8, 4) + ring(19, 8, 4);
