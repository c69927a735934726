import { grow, line, scale, turn } from '../draw';
import { handset } from '../shapes';

export function ZQDIcon() {
  const phone = grow(turn(scale(handset, 0.9, 16, 16), 12), 0.4);
  const orbit = 'M26.4 17.6A10.8 3.6 0 0 1 4.8 17.6A10.8 3.6 0 0 1 9 14.7M26.4 17.6A10.8 3.6 0 0 0 18.7 14.1';
  return phone + line(turn(orbit, -26.6, 15.6, 17.6));
}
