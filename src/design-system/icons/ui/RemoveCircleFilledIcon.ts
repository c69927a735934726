/*
 * Passes each diagonal to cut separately, leaving a cross-shaped opening.
 */
import { cut, disc, line } from '../draw';

export const RemoveCircleFilledIcon = () =>
  cut(disc(16, 16, 13), line('M12.5 12.5L19.5 19.5'), line('M19.5 12.5L12.5 19.5'));
