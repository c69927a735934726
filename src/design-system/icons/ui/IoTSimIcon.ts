/*
 * SIM card with two signal arcs sharing the centre (16, 12.5) above it.
 */
import { arc, frame, line } from '../draw';

export const IoTSimIcon = () =>
  line('M5 14H27V24.05L22.6 28H5Z') +
  frame(8, 17, 16, 25) +
  line(arc(16, 12.5, 8.5, -52, 52) + arc(16, 12.5, 4.5, -53, 53));
