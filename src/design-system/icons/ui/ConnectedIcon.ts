/*
 * One corner node with its connector, repeated by quarter turns around a central ring.
 */
import { line, ring, turn } from '../draw';

export function ConnectedIcon() {
  const branch = ring(7.5, 7.5, 3.5) + line('M9.4 9.4L13 13', 2, 'flat');
  return ring(16, 16, 5) + branch + turn(branch, 90) + turn(branch, 180) + turn(branch, 270);
}
