/*
 * Van with speed lines; its base line breaks around the wheel at x = 8.
 */
import { line, ring } from '../draw';

export const ExpressDeliveryIcon = () =>
  line('M4 6H19V24H10.5M4 24H5.5M19 14H24L28 18V24M4 10H10M4 14H8M4 18H6') + ring(8, 24, 3) + ring(24, 24, 3);
