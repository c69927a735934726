/*
 * Draws a pair of earplugs from one description, once for each placement.
 */
import { block } from '../draw/block';
import { band, disc } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, navy } = palette;

export const EarplugsIcon = () =>
  [block(78, 88), block(182, 100)].map((at, i) => {
    // Mirrors the second plug: the stem at x 24 moves to -24 and the tip at -7 moves to 7, so the
    // two face each other.
    const side = i ? -1 : 1;
    return [
      at.frontSolid(band([side * 24, 0, side * 24, -100], 28), [blue, deep], 18),
      at.frontSolid(disc(0, 0, 43), [blue, deep], 30),
      at.frontSolid(disc(-side * 7, 5, 24), [deep, navy], 16, -14),
      at.front(disc(-side * 7, 5, 13), navy, -14),
    ];
  });
