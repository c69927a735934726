/*
 * Strokes an open bulb outline above two base lines, 6 and 4 wide.
 */
import { line } from '../draw';

export const LightbulbIcon = () =>
  line(
    'M12.5 22C12.5 21.2 11.5 20.9 10.4 20.05A9 9 0 1 1 21.6 20.05C20.5 20.9 19.5 21.2 19.5 22M13 25H19M14 28H18',
  );
