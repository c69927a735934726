import type { Block, Marks } from '../draw/block';
import { band, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, pale } = palette;

type Look = { width?: number; height?: number; screen?: string; slot?: string | null; face?: string };

/** How far the screen lies inside a phone's front, as a share of its width; above it the slot has room. */
export const bezel = { side: 0.08, top: 0.17 };

/** An upright phone or, without a slot, a tablet. */
export function phone(at: Block, look: Look = {}): Marks {
  const { width = 104, height = width * 1.5, screen = pale, slot = deep, face = blue } = look;
  const [side, top] = [width * bezel.side, slot ? width * bezel.top : width * bezel.side];
  return [
    at.frontSolid(
      rect(0, 0, width, height, Math.min(width, height) * 0.14),
      [face, deep],
      Math.min(width, height) * 0.12,
    ),
    at.front(rect(side, side, width - 2 * side, height - side - top, Math.min(width, height) * 0.07), screen),
    slot
      ? at.front(band([width * 0.38, height - top / 2, width * 0.62, height - top / 2], width * 0.045), slot)
      : [],
  ];
}
