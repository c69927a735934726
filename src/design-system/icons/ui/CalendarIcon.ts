/*
 * Four columns of two dots form the days; the thick bar under the rings heads them.
 */
import { box, disc, frame, line } from '../draw';

export function CalendarIcon() {
  const dots = [10, 14, 18, 22].map((x) => disc(x, 17, 1) + disc(x, 22, 1)).join('');
  return frame(4, 6, 28, 28) + box(5, 11, 27, 13) + line('M11 5V9M21 5V9') + dots;
}
