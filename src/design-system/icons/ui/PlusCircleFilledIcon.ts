/*
 * Cuts the plus as two separate bars, where PlusCircleOutlineIcon strokes one path.
 */
import { cut, disc, line } from '../draw';

export const PlusCircleFilledIcon = () => cut(disc(16, 16, 13), line('M11 16H21'), line('M16 11V21'));
