/*
 * Draws the shovel upright around x=16, then turns it 45 degrees as a whole.
 */
import { line, turn } from '../draw';

export const ShovelIcon = () =>
  turn(
    line(
      'M12.5 3.2H19.5V6A3.5 3.5 0 0 1 12.5 6ZM16 9.5V25M11 21H21V26.5C21 29.2 18.8 31.2 16 33C13.2 31.2 11 29.2 11 26.5Z',
    ),
    45,
  );
