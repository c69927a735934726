import { type Block, block, type Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, navy } = palette;

export const televisionPlace = () => block(40, 222);

/** A flat screen on a low stand; the block's corner is that of the panel, the stand hangs below it. */
export function television(at: Block, { width = 186, screen = navy as string } = {}): Marks {
  const [height, depth, rim] = [width * 0.58, width * 0.05, width * 0.035];
  const foot = -width * 0.1;
  return [
    at.topSolid(
      rect(width * 0.3, -width * 0.07, width * 0.4, width * 0.2, width * 0.08),
      [blue, deep],
      width * 0.03,
      foot,
    ),
    at.side(rect(-width * 0.045, foot, width * 0.035, width * 0.12), deep, width * 0.44),
    at.front(rect(width * 0.44, foot, width * 0.12, width * 0.12), deep, width * 0.01),
    at.frontSolid(rect(0, 0, width, height, width * 0.02), [blue, deep], depth),
    at.top(rect(width * 0.01, 0, width * 0.98, depth), cyan, height),
    at.front(rect(rim, rim, width - 2 * rim, height - 2 * rim, width * 0.01), screen),
  ];
}
