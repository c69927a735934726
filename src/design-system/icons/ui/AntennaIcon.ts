/*
 * The waves are drawn at the right, from 48 to 132 degrees, then mirrored to the left.
 */
import { arc, disc, line, mirror } from '../draw';

export function AntennaIcon() {
  const waves = arc(16, 12, 12, 48, 132) + arc(16, 12, 7.8, 48, 132);
  return disc(16, 12, 3) + line('M16 12L10 28M16 12L22 28M11.9 23H20.1') + line(waves + mirror(waves));
}
