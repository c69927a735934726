import { type Block, block, type Marks } from '../draw/block';
import { band, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { dataBox } from './dataBox';

const { pink, rose, wine } = palette;
const [width, depth, height] = [128, 88, 30];

/** An open suitcase; what it holds is drawn between its lid and its near walls. */
export const suitcase = (at: Block, inside: Marks): Marks => [
  at.frontSolid(rect(0, height, width, depth * 0.86, [0, 0, 12, 12]), [rose, pink], 14, depth),
  at.front(rect(9, height, width - 18, depth * 0.86 - 9, [0, 0, 7, 7]), pink, depth),
  at.top(rect(0, 0, width, depth), rose, height),
  at.top(rect(5, 5, width - 10, depth - 10), wine, height),
  inside,
  at.side(rect(-depth, 0, depth, height, [9]), pink),
  at.front(rect(0, 0, width, height, [0, 9]), rose),
  at.top([...rect(0, 0, width, 5), ...rect(0, 0, 5, depth)], rose, height),
  at.frontSolid(
    band(
      [
        width * 0.36,
        height * 0.7,
        width * 0.36,
        height * 0.32,
        width * 0.64,
        height * 0.32,
        width * 0.64,
        height * 0.7,
      ],
      6,
      6,
    ),
    [wine, wine],
    3,
    -3,
  ),
];

export const packedSuitcase = (at: Block): Marks => {
  const [x, y] = at.at(34, 10, 20);
  return suitcase(at, dataBox(block(x, y), { size: 64, letters: 'GB' }));
};
