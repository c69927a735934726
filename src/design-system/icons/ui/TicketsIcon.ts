/*
 * Strokes a ticket with a notch in each side, around a star scaled to 0.33.
 */
import { grow, line, move, scale } from '../draw';
import { star } from '../shapes';

export const TicketsIcon = () =>
  line('M4 7.5H28V12.8A3.2 3.2 0 0 0 28 19.2V24.5H4V19.2A3.2 3.2 0 0 0 4 12.8Z', 2.4) +
  grow(move(scale(star, 0.33), 0, -0.1), 0.5);
