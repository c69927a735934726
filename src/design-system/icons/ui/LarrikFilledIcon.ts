/*
 * Head, antenna and knob are joined before cutting. Eyes and a thinner smile become holes.
 */
import { cut, disc, grow, line } from '../draw';
import { robotHead, smile } from '../laterShapes';

export const LarrikFilledIcon = () =>
  cut(
    grow(robotHead) + line('M16 6V9.5') + disc(16, 5, 2),
    disc(13.4, 14.4, 1.4),
    disc(18.6, 14.4, 1.4),
    line(smile, 1.6),
  );
