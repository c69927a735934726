/*
 * Draws a house with a cable passing on the ground to a small box.
 */
import { block } from '../draw/block';
import { band, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { house } from '../masters/house';

const { blue, cyan, deep, navy, violet } = palette;

export const FiberIcon = () => {
  // Cable and box have separate placements, so moving one means adjusting the other. The box is
  // put together from two walls 24 high and a lid at that same height.
  const [at, node] = [block(127, 207), block(47, 229)];
  return [
    at.topSolid(band([-52, 44, 124, 44], 14), [violet, navy], 7),
    house(block(127, 195), { width: 92, depth: 92 }),
    node.side(rect(-30, 0, 30, 24, [4]), deep),
    node.front(rect(0, 0, 30, 24, [0, 4]), blue),
    node.top(rect(0, 0, 30, 30), cyan, 24),
  ];
};
