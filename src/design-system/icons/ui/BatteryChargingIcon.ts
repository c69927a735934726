/*
 * The bolt is cut out wider than it is then drawn, which leaves a gap around it.
 */
import { cut, grow, line } from '../draw';
import { battery } from '../laterShapes';

export function BatteryChargingIcon() {
  const bolt = 'M17 6.3L9.9 17.2H14.6L13.5 25.7L20.1 14.8H15.4Z';
  return cut(line(battery), grow(bolt, 2.5)) + grow(bolt, 0.5);
}
