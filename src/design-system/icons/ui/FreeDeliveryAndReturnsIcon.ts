/*
 * Parcel with tape, circled by two arrows.
 */
import { arc, box, frame, line, turn } from '../draw';

export function FreeDeliveryAndReturnsIcon() {
  // One arrow covers one side; its half turn supplies the return trip.
  const way = line(arc(16, 16, 12, -64, 70.5)) + line('M4.1 6.8L5.2 10.8L9 9.8');
  return frame(11, 11, 21, 21) + box(14.5, 12, 17.5, 15) + way + turn(way, 180);
}
