/*
 * Cutting the smaller diamond from the larger leaves a band around the mark.
 */
import { cut } from '../draw';
import { diamond, exclamation } from '../shapes';

export const AttentionCircleOutlineIcon = () =>
  [[cut(diamond(), diamond(3)) + exclamation(), '#000B2E']] as const;
