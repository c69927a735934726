import type { Block, Marks } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, pale } = palette;

type Look = { width?: number; height?: number; page?: string; dots?: string; bar?: string; edge?: string };

/** A window with a title bar and three dots; the page below the bar is free. */
export function browserWindow(at: Block, look: Look = {}): Marks {
  const { width = 168, height = 120, page = pale, bar = blue, edge = deep, dots = page } = look;
  const title = width * 0.13;
  const round = width * 0.05;
  return [
    at.frontSolid(rect(0, 0, width, height, round), [bar, edge], width * 0.06),
    at.front(
      rect(width * 0.035, width * 0.035, width * 0.93, height - title - width * 0.035, round * 0.5),
      page,
    ),
    at.front(
      [0.08, 0.14, 0.2].flatMap((x) => disc(width * x, height - title / 2, width * 0.02)),
      dots,
    ),
  ];
}
