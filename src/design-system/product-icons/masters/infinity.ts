import type { Block, Marks } from '../draw/block';
import { arc, band, moved } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, violet } = palette;

/** The strands of a figure eight that lies round a middle; `radius` is that of its loops' middle lines. */
const strands = (radius: number, width: number) => {
  const far = radius * Math.SQRT2;
  const near = far / 2;
  return {
    loops: [...arc(-far, 0, radius, width, 45, 315), ...arc(far, 0, radius, width, 225, 495)],
    rising: band([-near, -near, near, near], width),
    falling: band([-near, near, near, -near], width),
  };
};

export const infinity = (x: number, y: number, radius: number, width: number) => {
  const { loops, rising, falling } = strands(radius, width);
  return moved([...loops, ...rising, ...falling], x, y);
};

/** The sign as a thick twisted band: the strand that falls to the right shows its reverse. */
export function lemniscate(at: Block, radius = 36): Marks {
  const { loops, rising, falling } = strands(radius, radius * 0.72);
  const depth = radius * 0.5;
  return [
    at.frontSolid(falling, [deep, violet], depth),
    at.frontSolid(loops, [blue, deep], depth),
    at.front(falling, deep),
    at.frontSolid(rising, [blue, violet], depth * 0.5),
  ];
}
