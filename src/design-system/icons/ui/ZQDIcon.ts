/*
 * Joins a tilted handset and an open ring that circles it.
 */
import { line, scale, solid, turn } from '../draw';
import { handset } from '../shapes';

export function ZQDIcon() {
  const phone = solid(turn(scale(handset, 0.9, 16, 16), 14));
  // The ellipse is drawn level around 15.6, 17.6 and turned about that same point; its upper side
  // stays open from x 9 to 18.7.
  const orbit = 'M26.4 17.6A10.8 4 0 0 1 4.8 17.6A10.8 4 0 0 1 9 14.4M26.4 17.6A10.8 4 0 0 0 18.7 13.7';
  return phone + line(turn(orbit, -26.6, 15.6, 17.6));
}
