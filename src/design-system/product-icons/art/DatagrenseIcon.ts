/*
 * Draws an open box with walls in coloured bands and a padlock placed at its top.
 */
import { block, type Marks } from '../draw/block';
import { hole, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { padlock } from '../masters/padlock';

const { blue, cyan, deep, pale, paper, pink, rose, sky } = palette;

export const DatagrenseIcon = () => {
  const [size, height] = [108, 78];
  const at = block(120, 230);
  // Paints one band on both visible walls. The left wall runs from -size to 0 and the right from 0
  // to size, so they meet at the corner.
  const walls = (low: number, up: number, left: string, right: string, round = 0): Marks => [
    at.side(rect(-size, low, size, up - low, [round]), left),
    at.front(rect(0, low, size, up - low, [0, round]), right),
  ];
  // The pink band, 30 to 50, overlaps its neighbours by 2 units, as they end at 32 and start at
  // 48; it is listed after them to cover both joins.
  return [
    walls(48, height, sky, pale),
    at.top(rect(0, 0, size, size), paper, height),
    at.top([...rect(0, 0, size, size), ...hole(rect(4, 4, size - 8, size - 8))], cyan, height),
    walls(0, 32, deep, blue, 8),
    walls(30, 50, pink, rose),
    padlock(block(...at.at(30, 46, height)), { width: 54, mark: 'keyhole' }),
  ];
};
