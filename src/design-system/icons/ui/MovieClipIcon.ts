/*
 * Rings four discs set 6 from the centre, with a tail to x=29.
 */
import { disc, line, ring } from '../draw';

export const MovieClipIcon = () =>
  ring(16, 16, 13) +
  disc(16, 10, 3) +
  disc(22, 16, 3) +
  disc(16, 22, 3) +
  disc(10, 16, 3) +
  line('M16 28H29');
