import type { Block, Marks } from '../draw/block';
import { disc, polygon } from '../draw/outlines';

/** A disc with a triangle that points right, on a front. */
export const playButton = (
  at: Block,
  x: number,
  y: number,
  radius: number,
  face: string,
  sign: string,
): Marks => [
  at.front(disc(x, y, radius), face),
  at.front(
    polygon(
      [x - radius * 0.32, y - radius * 0.5, x + radius * 0.56, y, x - radius * 0.32, y + radius * 0.5],
      radius * 0.1,
    ),
    sign,
  ),
];
