/*
 * Chip with four pins per side and a clipped-corner card inside.
 */
import { frame, line } from '../draw';

export function ESimIcon() {
  // Each pin runs from one unit outside the frame edge to one inside.
  const pins = [10, 14, 18, 22].map((y) => `M4 ${y}H6M26 ${y}H28`).join('');
  return frame(5, 4, 27, 28) + line(pins) + line('M11 9H17.9L21 12.4V23H11Z');
}
