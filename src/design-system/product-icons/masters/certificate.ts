import type { Block, Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { seal } from './rosette';
import { sheet } from './sheet';

const { blue, pale } = palette;

/** Lines of text under each other, from the top; widths are shares of the longest. */
export const textLines = (
  x: number,
  top: number,
  width: number,
  step: number,
  shares: number[],
  thick = step * 0.45,
) => shares.flatMap((share, line) => rect(x, top - line * step - thick, width * share, thick, thick * 0.4));

/** A thin sheet that stands upright, with text lines and a seal at its lower right. */
export function certificate(
  at: Block,
  { width = 96, height = 130, lines = [1, 1, 0.8, 1, 0.5], sealed = true, face = pale as string } = {},
): Marks {
  return [
    sheet(at, width, height, { face, round: width * 0.07 }),
    lines.length
      ? at.front(textLines(width * 0.15, height - width * 0.17, width * 0.7, width * 0.17, lines), blue)
      : [],
    sealed ? seal(at, width * 0.74, width * 0.3, width * 0.15) : [],
  ];
}
