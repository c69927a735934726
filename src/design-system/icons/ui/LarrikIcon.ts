/*
 * Stroked robot head with antenna; eyes and smile are drawn on top rather than cut.
 */
import { disc, line } from '../draw';
import { robotHead, smile } from '../laterShapes';

export const LarrikIcon = () =>
  line(robotHead) +
  line('M16 6V9.5') +
  disc(16, 5, 2) +
  disc(13.5, 14.5, 1.5) +
  disc(18.5, 14.5, 1.5) +
  line(smile);
