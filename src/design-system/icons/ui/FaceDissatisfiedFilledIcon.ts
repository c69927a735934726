/*
 * Eyes and slanted mouth are cut out; the mouth sits one unit lower than in the outline version.
 */
import { cut, disc, line } from '../draw';

export const FaceDissatisfiedFilledIcon = () =>
  cut(disc(16, 16.5, 13), line('M12 14H14M18 14H20M12 21L21 19'));
