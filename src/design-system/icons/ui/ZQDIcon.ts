import { cut, grow, line, scale, solid, turn } from '../draw';
import { handset } from '../shapes';

export function ZQDIcon() {
  const phone = solid(scale(handset, 0.95, 26.2, 28));
  const behind = cut(
    line(turn('M26 17.6A10.8 4.6 0 0 0 8 14.4', -26.6, 15.6, 17.6)),
    grow(scale(handset, 0.95, 26.2, 28), 2.5),
  );
  return (
    phone + behind + line(turn('M26.4 17.6A10.8 4.6 0 0 1 4.8 17.6A10.8 4.6 0 0 1 9 14', -26.6, 15.6, 17.6))
  );
}
