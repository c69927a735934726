/*
 * Alternates two rings and two frames, each 10 wide, in a two-by-two grid.
 */
import { frame, ring } from '../draw';

export const ServicesIcon = () =>
  ring(10, 10, 5) + frame(17, 5, 27, 15) + frame(5, 17, 15, 27) + ring(22, 22, 5);
