import type { Block, Marks } from '../draw/block';
import { arc, disc, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, navy, pale, sky } = palette;
const [start, sweep] = [222, 264];

/** A speedometer round the block's corner, filled to a share; the needle points at the end of what is filled. */
export function gauge(at: Block, filled: number, radius = 78): Marks {
  const degrees = start - sweep * filled;
  const turn = (degrees * Math.PI) / 180;
  const [x, y, width] = [Math.cos(turn), Math.sin(turn), radius * 0.13];
  const tip = radius * 0.76;
  const needle = [-y * width, x * width, y * width, -x * width, x * tip, y * tip];
  return [
    filled < 1
      ? [
          at.frontSolid(arc(0, 0, radius, radius * 0.3, start - sweep, degrees), [sky, cyan], 16),
          at.front(arc(0, 0, radius, radius * 0.3 - 5, start - sweep, degrees), pale),
        ]
      : [],
    at.frontSolid(arc(0, 0, radius, radius * 0.3, degrees, start), [blue, deep], 16),
    at.frontSolid([...disc(0, 0, radius * 0.17), ...polygon(needle, [0, 0, 3])], [deep, navy], 9),
  ];
}
