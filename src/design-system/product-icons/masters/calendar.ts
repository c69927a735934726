import type { Block, Marks } from '../draw/block';
import { band, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { sheet } from './sheet';

const { deep } = palette;

/** A leaf with a coloured head and two rings; what lies below the head is free. */
export const calendar = (at: Block, width: number, height: number, head: string, edge: string): Marks => [
  sheet(at, width, height, { edge: deep, round: width * 0.08, depth: width * 0.09 }),
  at.front(rect(0, height * 0.76, width, height * 0.24, [0, 0, width * 0.08, width * 0.08]), head),
  at.frontSolid(
    [0.28, 0.72].flatMap((x) => band([width * x, height * 0.9, width * x, height * 1.08], width * 0.08)),
    [edge, deep],
    4,
    -1,
  ),
];
