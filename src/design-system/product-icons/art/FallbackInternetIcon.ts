/*
 * Draws a house with a wifi mark on its left wall. That wall runs from -102 to 0, so x -49 is near
 * its middle.
 */
import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { house } from '../masters/house';
import { wifi } from '../masters/wifi';

const { pale } = palette;

export const FallbackInternetIcon = () => {
  const at = block(120, 222);
  return [house(at, { width: 102, depth: 102, height: 62 }), at.side(wifi(-49, 8, 46), pale)];
};
