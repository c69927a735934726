/*
 * Draws one full figure and two partly hidden ones, each 6 further right.
 */
import { arc, line, ring } from '../draw';

export const QueueIcon = () =>
  ring(10, 12, 5) +
  line('M4 28V25A6 6 0 0 1 16 25V28') +
  line(`${arc(16, 10, 4, 0, 165)}M16 17A6 6 0 0 1 22 23V26`) +
  line(`${arc(22, 8, 4, 0, 165)}M22 15A6 6 0 0 1 28 21V24`);
