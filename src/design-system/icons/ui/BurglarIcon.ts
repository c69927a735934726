/*
 * The hat is drawn whole; only the mask below it has holes.
 */
import { cut, disc, line, mirror, solid } from '../draw';

export function BurglarIcon() {
  const mask =
    'M7 21H25C26.6 21 27.4 22 27 23.4C26.1 26.6 24 28.5 21 28.5C18.4 28.5 17.8 26.4 16 26.4S13.6 28.5 11 28.5C8 28.5 5.9 26.6 5 23.4C4.6 22 5.4 21 7 21Z';
  // Just the left eyehole is written out; its mirror image makes the right one.
  const hole = 'M8 24.2C9.6 22.8 11.6 22.8 13 24.6C11.4 26.4 9.2 26.2 8 24.2Z';
  const hat = disc(16, 5, 2) + solid('M7.5 16C7.5 9 10.5 6 16 6S24.5 9 24.5 16Z') + line('M5 17H27', 4);
  return hat + cut(solid(mask), solid(hole), solid(mirror(hole)));
}
