/*
 * Cutting the plain triangle from its grown copy leaves just the border.
 */
import { cut, grow, solid } from '../draw';
import { exclamation, triangle } from '../shapes';

export const CriticalOutlineIcon = () =>
  cut(grow(triangle, 2), solid(triangle)) + exclamation(11.5, 19.5, 22, 1.4);
