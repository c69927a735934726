/*
 * Bitten cookie whose outline curves inwards at the upper right. The discs at (23, 9) and (26, 12)
 * lie in that bite as crumbs, the others on the cookie.
 */
import { disc, line } from '../draw';

export const CookieIcon = () =>
  line('M28 17A12 12 0 1 1 15 4A5 5 0 0 0 16.8 11A4.6 4.6 0 0 0 21 15.2A5 5 0 0 0 28 17Z') +
  disc(23, 9, 2) +
  disc(26, 12, 1) +
  disc(10.5, 11.5, 1.5) +
  disc(9, 18, 1) +
  disc(14.5, 16.5, 1) +
  disc(13, 22.5, 2) +
  disc(20, 20.5, 1.5) +
  disc(19.5, 25, 1);
