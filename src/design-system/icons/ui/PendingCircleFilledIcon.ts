/*
 * Lists the white chase marks after the disc, so they stay visible.
 */
import { disc } from '../draw';
import { chase } from '../shapes';

export const PendingCircleFilledIcon = () =>
  [
    [disc(16, 16, 13), '#F06906'],
    [chase(7, 2.45), 'white'],
  ] as const;
