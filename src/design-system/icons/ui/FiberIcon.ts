/*
 * House with a cable dropping from its floor to a node on the ground line.
 */
import { box, disc, line } from '../draw';

export const FiberIcon = () =>
  line('M6 12L16 5L26 12M9 10V20H23V10') + box(15, 20, 17, 26) + disc(16, 26, 2) + box(3, 25, 29, 27);
