/*
 * Backs the hand and cuff with white fills, listed first so the outline stays on top.
 */
import { box, frame, line, solid } from '../draw';
import { hand } from '../shapes';

export const PointerIcon = () =>
  [[solid(hand) + box(11.8, 24.5, 23.7, 28.5), 'white'], line(hand) + frame(10.8, 23.5, 24.7, 29.5)] as const;
