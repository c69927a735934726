import { frame, line, solid } from '../draw';
import { hand } from '../shapes';

export const PointerIcon = () =>
  [[solid(hand), 'white'], line(hand) + frame(10.8, 23.5, 24.7, 29.5)] as const;
