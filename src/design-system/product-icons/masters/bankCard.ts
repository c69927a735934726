import type { Block, Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, deep } = palette;

export const bankCard = (at: Block, width = 160, edge: string = deep): Marks => [
  at.frontSolid(rect(0, 0, width, width * 0.64, width * 0.07), [cyan, edge], width * 0.06),
  at.front(rect(0, width * 0.42, width, width * 0.11), deep),
  at.front(
    [
      ...rect(width * 0.1, width * 0.24, width * 0.34, width * 0.06, 2),
      ...rect(width * 0.1, width * 0.12, width * 0.22, width * 0.06, 2),
    ],
    deep,
  ),
];
