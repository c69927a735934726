/*
 * Percent sign inside a scalloped badge of ten equal arcs.
 */
import { line, polar, ring } from '../draw';

export function DiscountIcon() {
  const bearings = Array.from({ length: 10 }, (_, i) => 36 * i);
  // Starting at -36 makes the first arc end at 0; the last ends at 324, the same point, so the
  // badge closes.
  const badge = `M${polar(16, 16, 10.4, -36)}${bearings.map((b) => `A3.6 3.6 0 0 1 ${polar(16, 16, 10.4, b)}`).join('')}Z`;
  return line(badge) + ring(12.4, 12.4, 3) + ring(19.6, 19.6, 3) + line('M12 20L20 12');
}
