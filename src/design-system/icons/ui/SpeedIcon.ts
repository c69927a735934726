/*
 * Builds a dial by turning one tick to both sides, and the needle by 22 degrees, about the shared
 * centre 16,22.
 */
import { disc, line, solid, turn } from '../draw';

export function SpeedIcon() {
  const tick = line('M16 10V13');
  const needle = solid('M14.8 22L15.6 14H16.4L17.2 22Z') + disc(16, 22, 1.5);
  return (
    line('M7 22H4A12 12 0 0 1 28 22H25') +
    tick +
    turn(tick, 45, 16, 22) +
    turn(tick, -45, 16, 22) +
    turn(needle, 22, 16, 22)
  );
}
