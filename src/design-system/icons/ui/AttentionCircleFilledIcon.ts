/*
 * Returns pairs of drawing and colour, the mark after the diamond it lies on.
 */
import { diamond, exclamation } from '../shapes';

export const AttentionCircleFilledIcon = () =>
  [
    [diamond(), '#FDE408'],
    [exclamation(), '#000B2E'],
  ] as const;
