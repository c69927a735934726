import type { Block, Marks } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pale, sky } = palette;

/** Head and shoulders, as an outline to lay on a plane. */
export const bust = (x: number, y: number, width: number) => [
  ...rect(x, y, width, width * 0.56, [width * 0.08, width * 0.08, width * 0.46, width * 0.46]),
  ...disc(x + width / 2, y + width * 0.9, width * 0.27),
];

export const person = (at: Block, width: number, tones: readonly [string, string] = [blue, deep]): Marks =>
  at.frontSolid(bust(0, 0, width), tones, width * 0.2);

/** A pale person who stands before a product; a thin rim keeps them apart from a white page. */
export const customer = (at: Block, width: number): Marks => [
  person(at, width, [sky, cyan]),
  at.front(bust(1.5, 1.5, width - 3), pale),
];
