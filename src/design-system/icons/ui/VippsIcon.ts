/*
 * Draws a thick upward-curving arc with one disc above it, right of centre.
 */
import { disc, line } from '../draw';

export const VippsIcon = () =>
  line('M5.3 16.8C8 21.6 11.6 24 16 24S24 21.6 26.7 16.8', 4.5) + disc(20.6, 9.1, 3.1);
