/*
 * The screen's lower edge stays open from x 10.2 to 21.8, where the triangle stands.
 */
import { grow, line } from '../draw';

export const AppleAirplayIcon = () =>
  line(
    'M10.2 20.3H5.7A2 2 0 0 1 3.7 18.3V6.7A2 2 0 0 1 5.7 4.7H26.3A2 2 0 0 1 28.3 6.7V18.3A2 2 0 0 1 26.3 20.3H21.8',
    1.4,
  ) + grow('M16 17.6L23.7 26.6H8.3Z', 0.4);
