import type { Block, Marks } from '../draw/block';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, deep, pale } = palette;

/** A closed envelope whose flap points down; its panels show in three tones. */
export function envelope(at: Block, width = 120): Marks {
  const height = width * 0.66;
  const tip = height * 0.42;
  return [
    at.frontSolid(rect(0, 0, width, height, width * 0.05), [cyan, deep], width * 0.07),
    at.front(
      [
        ...polygon([0, 3, width * 0.46, height * 0.5, 0, height - 3]),
        ...polygon([width, 3, width * 0.54, height * 0.5, width, height - 3]),
      ],
      pale,
      0,
      0.5,
    ),
    at.front(polygon([1, height, width / 2, tip, width - 1, height], [0, width * 0.06, 0]), pale),
  ];
}
