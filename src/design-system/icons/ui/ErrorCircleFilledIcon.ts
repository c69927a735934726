/*
 * Layers in paint order: red disc first, so the white cross stays visible.
 */
import { disc, line } from '../draw';
import { crossMark } from '../shapes';

export const ErrorCircleFilledIcon = () =>
  [
    [disc(16, 16, 13), '#C70505'],
    [line(crossMark), 'white'],
  ] as const;
