import type { Block, Marks } from '../draw/block';
import { arc, band, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, navy, pink, wine } = palette;

/** Headphones whose near cup stands at the left of the block's corner; `microphone` makes them a headset. */
export function headset(at: Block, { radius = 72, microphone = false } = {}): Marks {
  const cup = radius * 0.46;
  const boom = [-radius, -cup * 0.4, -radius, -radius * 0.8, radius * 0.3, -radius * 0.8];
  return [
    at.frontSolid(arc(0, 0, radius, radius * 0.2, 0, 180), [blue, deep], 20),
    at.sideSolid(disc(-10, 0, cup), [deep, blue], radius * 0.3, radius * 0.86),
    at.side(disc(-10, 0, cup * 0.55), navy, radius * 0.86),
    at.sideSolid(disc(-10, 0, cup), [blue, deep], radius * 0.3, -radius * 1.16),
    microphone
      ? [
          at.frontSolid(band(boom, 8, radius * 0.5), [blue, deep], 6, -8),
          at.frontSolid(rect(radius * 0.22, -radius * 0.92, 32, 18, 9), [pink, wine], 10, -10),
        ]
      : [],
  ];
}
