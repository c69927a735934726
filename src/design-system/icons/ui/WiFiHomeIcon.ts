/*
 * Draws a house under two arcs that share one centre, so they stay concentric.
 */
import { arc, line } from '../draw';

export const WiFiHomeIcon = () =>
  line('M6 20L16 13L26 20M9 18.5V28H23V18.5') +
  line(arc(16, 14.4, 6.4, -43, 43)) +
  line(arc(16, 14.4, 10.4, -50, 50));
