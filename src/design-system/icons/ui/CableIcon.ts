/*
 * The second plug is the first turned by 180, which puts it at x 23, where the cable ends.
 */
import { box, frame, line, turn } from '../draw';

export function CableIcon() {
  const plug = frame(6, 7, 12, 14) + box(7, 3, 11, 8, 1);
  return (
    plug + turn(plug, 180) + line('M9 13V24.5A3.5 3.5 0 0 0 16 24.5V7.5A3.5 3.5 0 0 1 23 7.5V19', 2, 'flat')
  );
}
