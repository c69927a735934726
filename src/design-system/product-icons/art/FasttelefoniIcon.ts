/*
 * Draws a desk telephone: a tapering body with a round dial, and a receiver lying across its top.
 */
import { block } from '../draw/block';
import { band, disc, moved, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, navy, pale, pink, rose, sky, white } = palette;

export const FasttelefoniIcon = () => {
  const at = block(88, 224);
  // Eight finger holes stand 36 degrees apart, from 20 to 272, leaving the rest of the circle
  // empty. They are laid out around y 46, and the later move by -4 brings them onto the dial's
  // centre at 42.
  const holes = Array.from({ length: 8 }, (_, i) => {
    const turn = ((i * 36 + 20) * Math.PI) / 180;
    return disc(62 + 25 * Math.cos(turn), 46 + 25 * Math.sin(turn), 5.4);
  });
  // A bar and two end pieces form one outline, symmetric about x 62 like the body, so they are
  // raised as a single solid.
  const receiverSide = [
    ...rect(-12, 100, 148, 18, 8),
    ...rect(-16, 84, 36, 34, [5, 5, 9, 12]),
    ...rect(104, 84, 36, 34, [5, 5, 12, 9]),
  ];
  return [
    at.frontSolid(polygon([0, 0, 124, 0, 110, 92, 14, 92], [9, 9, 12, 12]), [sky, cyan], 64),
    at.front(polygon([3, 3, 121, 3, 107.5, 89, 16.5, 89], [7, 7, 10, 10]), pale),
    at.frontSolid(disc(62, 42, 37), [white, deep], 6, -4),
    at.front(moved(holes.flat(), 0, -4), navy, -4),
    at.front(disc(62, 42, 13), cyan, -4),
    at.frontSolid(band([88, 20, 98, 12], 8), [rose, pink], 3, -6),
    at.frontSolid(receiverSide, [blue, deep], 32, 12),
  ];
};
