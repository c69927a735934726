/*
 * Draws an envelope whose two flaps come to a point at x 92, half its width. The flaps reach 70
 * and 46, so they overlap.
 */
import { centred } from '../draw/block';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep } = palette;

export const EpostIcon = () => {
  const at = centred(184, 122, 13);
  return [
    at.frontSolid(rect(0, 0, 184, 122, 9), [blue, deep], 13),
    at.front(polygon([3, 0, 92, 70, 181, 0], [8, 8, 8]), deep),
    at.front(polygon([1, 121, 92, 46, 183, 121], [6, 10, 6]), cyan),
  ];
};
