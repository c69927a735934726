/*
 * Lists an orange disc, then a white exclamation mark, each with a fixed colour.
 */
import { disc } from '../draw';
import { exclamation } from '../shapes';

export const WarningCircleFilledIcon = () =>
  [
    [disc(16, 16, 13), '#F06906'],
    [exclamation(8.5, 18.5, 22, 1.4), 'white'],
  ] as const;
