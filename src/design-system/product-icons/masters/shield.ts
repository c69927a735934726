import type { Block, Marks } from '../draw/block';
import type { Outline } from '../draw/outlines';
import { palette } from '../draw/palette';

const { deep, navy } = palette;

/** A shield over its point, as wide as given and a fifth higher. */
const shieldOutline = (x: number, y: number, width: number): Outline => {
  const [half, top] = [width / 2, width * 1.2];
  return [
    {
      from: [x, y],
      steps: [
        [
          [x + half * 0.7, y + top * 0.2],
          [x + half, y + top * 0.42],
          [x + half, y + top * 0.84],
        ],
        [
          [x + half * 0.62, y + top * 0.85],
          [x + half * 0.28, y + top * 0.9],
          [x, y + top],
        ],
        [
          [x - half * 0.28, y + top * 0.9],
          [x - half * 0.62, y + top * 0.85],
          [x - half, y + top * 0.84],
        ],
        [
          [x - half, y + top * 0.42],
          [x - half * 0.7, y + top * 0.2],
          [x, y],
        ],
      ],
    },
  ];
};

/** A solid shield with a rim; the block's corner is its point. */
export const shield = (
  at: Block,
  width: number,
  face: string = deep,
  rim: string = navy,
  edge = rim,
): Marks => [
  at.frontSolid(shieldOutline(0, 0, width), [rim, edge], width * 0.13),
  at.front(shieldOutline(0, width * 0.09, width * 0.86), face),
];
