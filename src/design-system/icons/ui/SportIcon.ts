/*
 * Hangs a ring from two ribbon shapes and moves a star, scaled to 0.2, into it.
 */
import { grow, move, ring, scale } from '../draw';
import { star } from '../shapes';

export const SportIcon = () =>
  grow('M5.6 4.25H11.7L19 15H13Z', 0.5) +
  grow('M21.3 4.25H26.6L20.6 13L17.9 9.1Z', 0.5) +
  ring(16.5, 23, 6) +
  grow(move(scale(star, 0.2), 0.5, 6.9), 0.5);
