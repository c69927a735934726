/*
 * Draws a box with a square notch in its near corner and a small cube floating above that notch.
 */
import { block } from '../draw/block';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { cube } from '../masters/cube';

const { cyan, pale, sky } = palette;

export const FallbackIcon = () => {
  // The notch takes 62 of each 118-unit side, leaving outer walls of 56; its inner walls are the
  // same faces set back by 62.
  const [size, cut, height] = [118, 62, 66];
  const at = block(120, 238);
  return [
    at.side(rect(-size, 0, size - cut, height, [8]), cyan),
    at.front(rect(0, 0, cut, height), sky, cut),
    at.side(rect(-cut, 0, cut, height), cyan, cut),
    at.front(rect(cut, 0, size - cut, height, [0, 8]), sky),
    at.top(polygon([cut, 0, size, 0, size, size, 0, size, 0, cut, cut, cut], [0, 0, 8]), pale, height),
    cube(block(...at.at(3, 3, 112)), 54),
  ];
};
