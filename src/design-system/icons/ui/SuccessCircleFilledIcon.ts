/*
 * Lists the disc first and the white tick second, so the tick stays visible.
 */
import { disc, line } from '../draw';
import { tick } from '../shapes';

export const SuccessCircleFilledIcon = () =>
  [
    [disc(16, 16, 13), '#24A831'],
    [line(tick), 'white'],
  ] as const;
