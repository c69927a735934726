/*
 * Fans arcs of radius 7, 13 and 19 around the dot's own centre, evenly spaced.
 */
import { arc, disc, line } from '../draw';

export const WiFiIcon = () =>
  disc(16.2, 25, 2) +
  line(arc(16.2, 25, 7, -35, 35) + arc(16.2, 25, 13, -38, 38) + arc(16.2, 25, 19, -39, 39));
