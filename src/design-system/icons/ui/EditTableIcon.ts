/*
 * Table with a cog over its corner. The 9-unit hole is wider than the 7.8 cog, leaving a gap, and
 * the cog turns about its own centre.
 */
import { cut, disc, frame, line, turn } from '../draw';
import { cog } from '../shapes';

export const EditTableIcon = () =>
  cut(frame(5, 5, 27, 27) + line('M13 6V26M6 13H26M6 19H13', 2, 'flat'), disc(21, 21, 9)) +
  line(turn(cog(21, 21, 7.8), 15, 21, 21)) +
  disc(21, 21, 2);
