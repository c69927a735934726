/*
 * Draws one arc with its arrowhead, then adds a copy turned 180 degrees.
 */
import { line, turn } from '../draw';

export function RefreshIcon() {
  const half = line('M27 16A11 11 0 0 0 6 11.5M5.6 6L6 11.5H11.5');
  return half + turn(half, 180);
}
