import { type Block, block, type Marks } from '../draw/block';
import { rect } from '../draw/outlines';

/** Three cards staggered in depth, the last one in front of both others. */
export const cardPlaces = () => [block(153, 160), block(29, 184), block(95, 204)] as const;

export const card = (at: Block, tones: readonly [string, string]): Marks =>
  at.frontSolid(rect(0, 0, 76, 108, 10), tones, 8);
