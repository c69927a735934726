/*
 * Layers in paint order: blue disc first, white info mark on top.
 */
import { disc } from '../draw';
import { info } from '../shapes';

export const InfoCircleFilledIcon = () =>
  [
    [disc(16, 16, 13), '#1020F9'],
    [info(), 'white'],
  ] as const;
