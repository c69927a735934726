import type { Block, Marks } from '../draw/block';
import { disc, hole, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

const { pink, rose, wine } = palette;

/** A ribbon's bow over its knot. */
export const bow = (at: Block, x: number, y: number, size: number): Marks => {
  const loop = (side: number) => [
    ...polygon(
      [
        x,
        y,
        x + side * size * 0.5,
        y + size * 0.62,
        x + side * size,
        y + size * 0.42,
        x + side * size * 0.8,
        y - size * 0.08,
      ],
      [0, size * 0.16, size * 0.16, size * 0.16],
    ),
    ...hole(
      polygon(
        [
          x + side * size * 0.3,
          y + size * 0.14,
          x + side * size * 0.52,
          y + size * 0.4,
          x + side * size * 0.74,
          y + size * 0.32,
          x + side * size * 0.66,
          y + size * 0.1,
        ],
        size * 0.06,
      ),
    ),
  ];
  return [
    at.frontSolid([...loop(-1), ...loop(1)], [rose, wine], size * 0.2),
    at.frontSolid(disc(x, y + size * 0.08, size * 0.2), [pink, wine], size * 0.2, -2),
  ];
};
