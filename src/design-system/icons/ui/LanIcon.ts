/*
 * The disc and both arcs share the centre (15.8, 13), in the outline's gap.
 */
import { arc, disc, line } from '../draw';

export const LanIcon = () =>
  line('M10.2 13H5.7V6H25.9V13H21.4') +
  disc(15.8, 13, 2) +
  line(arc(15.8, 13, 7, 141, 219) + arc(15.8, 13, 13, 141, 219));
