/*
 * Cuts two stripes out of the cone and, in a separate call, a slot out of its base.
 */
import { box, cut, grow, solid } from '../draw';

export const TrafficConeIcon = () =>
  cut(
    grow('M14 4.5H18L24.8 22H7.2Z', 0.5),
    solid('M14.5 7H17.5L19.05 11H12.95Z'),
    solid('M11.42 15H20.58L22.12 19H9.88Z'),
  ) + cut(grow('M6.4 22H25.6L27 23.4V27H5V23.4Z'), box(6, 23, 26, 26));
