import { type Block, block, type Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pale } = palette;

/** A closed cube whose near lower corner is the block's. */
export const cube = (at: Block, size: number, top: string = cyan, round = size * 0.07): Marks => [
  at.side(rect(-size, 0, size, size, [round]), deep),
  at.front(rect(0, 0, size, size, [0, round]), blue),
  at.top(rect(0, 0, size, size, [0, 0, round]), top, size),
];

/** Eight cubes with gaps between them; the one at the back of the lower layer is hidden. */
export const cubeOfEight = (at: Block, size: number): Marks => {
  const small = size * 0.47;
  const far = size - small;
  const places = [
    [far, 0, 0],
    [0, far, 0],
    [0, 0, 0],
    [far, far, far],
    [far, 0, far],
    [0, far, far],
    [0, 0, far],
  ] as const;
  return places.map(([right, back, up]) =>
    cube(block(...at.at(right, back, up)), small, up ? pale : cyan, small * 0.12),
  );
};
