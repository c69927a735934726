/*
 * Draws the top diamond once, then repeats it in quarter turns.
 */
import { line, turn } from '../draw';

export function ComponentIcon() {
  const part = line('M16 3.95L20.95 8.9L16 13.85L11.05 8.9Z', 1.7);
  return part + turn(part, 90) + turn(part, 180) + turn(part, 270);
}
