/*
 * Pile of coins with one large coin standing in front.
 */
import { cut, disc, frame, line, ring } from '../draw';

export function CoinsIcon() {
  // Neighbouring frames share two units of height (10 to 12, for example), so their borders merge.
  const stack = frame(5, 5, 23, 12) + frame(3, 10, 21, 17) + frame(5, 15, 23, 22) + frame(3, 20, 21, 27);
  // The hole is one unit wider than the coin's ring, leaving a gap around it.
  return cut(stack, disc(20, 18, 10)) + ring(20, 18, 9) + line('M20 15V21');
}
