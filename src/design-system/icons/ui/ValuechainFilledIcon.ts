import { box, cut, disc, grow, turn } from '../draw';
import { cog } from '../shapes';

export function ValuechainFilledIcon() {
  const gear = (radius: number) => turn(grow(cog(16, 16, radius)), 15);
  const square = box(6, 6, 26, 26) + [7, 25].flatMap((x) => [disc(x, 7, 4), disc(x, 25, 4)]).join('');
  return cut(square, gear(6.65)) + cut(gear(5.15), disc(16, 16, 1.5));
}
