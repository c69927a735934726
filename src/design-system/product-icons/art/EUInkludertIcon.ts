/*
 * Draws a flag with a ring of stars on its front.
 */
import { centred } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { star } from '../masters/star';

const { blue, deep, pale } = palette;

export const EUInkludertIcon = () => {
  const at = centred(188, 122, 10, 120, 116);
  // Twelve angles 30 degrees apart. The stars stand 43 from 94, 61, the middle of the 188 by 122
  // flag, so the first is at 137, 61.
  const places = Array.from({ length: 12 }, (_, i) => (i * Math.PI) / 6);
  return [
    at.frontSolid(rect(0, 0, 188, 122, 8), [blue, deep], 10),
    at.front(
      places.flatMap((turn) => star(94 + 43 * Math.cos(turn), 61 + 43 * Math.sin(turn), 9.6, 4)),
      pale,
    ),
  ];
};
