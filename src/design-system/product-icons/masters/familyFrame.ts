import { block, type Marks } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { family } from './family';

const { blue, deep, white } = palette;

/** A family before the dotted board of their shared plan. */
export const familyFrame = (): Marks => {
  const at = block(57, 199);
  const dots = [24, 50, 76, 102, 128].flatMap((x) => [36, 62, 88].map((y) => [x, y] as const));
  return [
    at.frontSolid(rect(0, 0, 156, 112, 12), [blue, deep], 12),
    at.front(rect(9, 9, 138, 94, 6), white),
    at.front(
      dots.flatMap(([x, y]) => disc(x, y, 6)),
      '#adffff',
    ),
    family(52, 224, 60),
  ];
};
