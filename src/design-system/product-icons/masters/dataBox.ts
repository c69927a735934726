import type { Block, Marks } from '../draw/block';
import { lettering } from '../draw/lettering';
import { hole, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pale, white } = palette;

type Look = { size?: number; height?: number; level?: number; letters?: string };

/** An open box of clear walls, filled with data to a share of its height; the front may bear letters. */
export function dataBox(at: Block, look: Look = {}): Marks {
  const { size = 112, height = size * 0.8, level = 0.82, letters } = look;
  const [round, rim] = [size * 0.07, size * 0.045];
  const filled = height * level;
  // The lower corners of an empty box are round, and cut its floor and back walls too.
  const corner = level ? 0 : round;
  const cut = corner * 0.3;
  return [
    at.front(polygon([cut, filled, size, filled, size, height, 0, height, 0, filled + corner]), cyan, size),
    at.side(polygon([-size, filled, -cut, filled, 0, filled + corner, 0, height, -size, height]), pale, size),
    at.top(
      polygon([0, 0, size - corner, 0, size, cut, size, size, cut, size, 0, size - corner]),
      blue,
      filled,
    ),
    level
      ? [
          at.side(rect(-size, 0, size, filled, [round]), deep),
          at.front(rect(0, 0, size, filled, [0, round]), blue),
        ]
      : [],
    at.side(rect(-size, filled, size, height - filled, [corner]), deep, 0, 0.3),
    at.front(rect(0, filled, size, height - filled, [0, corner]), cyan, 0, 0.4),
    at.top(
      [...rect(0, 0, size, size), ...hole(rect(rim, rim, size - 2 * rim, size - 2 * rim))],
      cyan,
      height,
    ),
    letters ? at.front(lettering(letters, size * 0.12, size * 0.16, size * 0.38), white) : [],
  ];
}
