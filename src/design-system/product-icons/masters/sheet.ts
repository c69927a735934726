import type { Block, Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, pale, sky } = palette;

/** A pale sheet or card; its thin rim keeps it apart from a white page behind the picture. */
export const sheet = (
  at: Block,
  width: number,
  height: number,
  { face = pale as string, edge = cyan as string, round = 7, depth = 7, back = 0 } = {},
): Marks => [
  at.frontSolid(rect(0, 0, width, height, round), [sky, edge], depth, back),
  at.front(rect(2.5, 2.5, width - 5, height - 5, round - 2), face, back),
];
