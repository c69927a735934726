import { block } from '../draw/block';
import { disc, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, mist, navy, pale } = palette;

export const ForhandlerIcon = () => {
  const at = block(92, 222);
  const [width, depth, stripe] = [136, 74, 19.43];
  const stripes = (odd: number) =>
    [0, 1, 2, 3, 4, 5, 6].flatMap((i) =>
      i % 2 === odd ? rect(i * stripe, 62, stripe + 0.3, 42, [9.6, 9.6, 0, 0]) : [],
    );
  return [
    at.side(rect(-depth, 0, depth, 104, [7]), cyan),
    at.front(rect(0, 0, width, 104, [0, 7]), mist),
    at.front([...rect(14, 0, 38, 58, [0, 0, 4, 4]), ...rect(64, 16, 58, 42, 4)], blue),
    at.front([...disc(45, 28, 3), ...polygon([74, 16, 86, 16, 106, 58, 94, 58])], pale),
    at.side(
      [0, 1, 2, 3].flatMap((i) => rect(-depth - 14 + i * 22, 62, 22.3, 42, [10, 10, 0, 0])),
      navy,
      -6,
    ),
    at.front(stripes(0), deep, -14),
    at.front(stripes(1), cyan, -14),
    at.top(rect(-6, -14, width + 6, depth + 14, [0, 0, 6, 0]), blue, 104),
  ];
};
