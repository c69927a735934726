/*
 * Outer ear and inner curl are stroked as one path, then the whole ear is struck through.
 */
import { line } from '../draw';
import { struck } from '../shapes';

export const HardOfHearingIcon = () =>
  struck(
    line(
      'M10.5 13A6 6 0 0 1 22.5 13C22.5 17.5 19.8 18 19.4 21.4C19.1 23.6 18.4 25 16.5 25C15 25 14 24.2 14 23M14.5 13A2 2 0 0 1 18.5 13',
    ),
  );
