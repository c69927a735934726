import type { Block, Marks } from '../draw/block';
import { lettering } from '../draw/lettering';
import { band, hole, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pale, sky, white } = palette;

type Look = { size?: number; height?: number; level?: number; letters?: string };

/** An open box of clear walls, filled with data to a share of its height; the front may bear letters. */
export function dataBox(at: Block, look: Look = {}): Marks {
  const { size = 112, height = size * 0.8, level = 0.82, letters } = look;
  const [round, rim] = [size * 0.07, size * 0.045];
  const filled = height * level;
  const lower = level ? round : 0;
  return [
    at.front(rect(0, filled, size, height - filled, [round - lower]), cyan, size),
    at.side(rect(-size, filled, size, height - filled, [0, round - lower]), pale, size),
    at.top(polygon([0, 0, size, 0, size, size, 0, size], [0, round - lower, 0, round - lower]), blue, filled),
    level
      ? [
          at.side(rect(-size, 0, size, filled, [round]), deep),
          at.front(rect(0, 0, size, filled, [0, round]), blue),
        ]
      : [],
    at.side(rect(-size, filled, size, height - filled, [round - lower]), deep, 0, 0.3),
    at.front(rect(0, filled, size, height - filled, [0, round - lower]), cyan, 0, 0.4),
    level
      ? []
      : at.front(
          [...band([0, round, 0, height], rim * 0.6, 0, 'flat'), ...rect(0, 0, size, rim * 0.4)],
          sky,
          0,
          0.8,
        ),
    at.top(
      [...rect(0, 0, size, size), ...hole(rect(rim, rim, size - 2 * rim, size - 2 * rim))],
      cyan,
      height,
    ),
    letters ? at.front(lettering(letters, size * 0.12, size * 0.16, size * 0.38), white) : [],
  ];
}
