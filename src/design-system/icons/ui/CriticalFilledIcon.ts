/*
 * Two coloured layers in paint order: red triangle first, white mark on top.
 */
import { grow } from '../draw';
import { exclamation, triangle } from '../shapes';

export const CriticalFilledIcon = () =>
  [
    [grow(triangle, 2), '#C70505'],
    [exclamation(), 'white'],
  ] as const;
