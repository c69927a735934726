/*
 * Draws a base with three see-through sheets floating above it at heights 46, 88 and 130. Whatever
 * lies on a sheet must be given that sheet's height, or it would appear on another level.
 */
import { block, type Marks } from '../draw/block';
import { hole, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { textLines } from '../masters/certificate';
import { bust } from '../masters/person';

const { blue, blush, cyan, deep, pale, pink, rose, sky, white, wine } = palette;
const [width, depth] = [92, 104];

export const DozeZizuvarIcon = () => {
  const at = block(125, 230);
  // A sheet is a fill at 0.7 opacity plus a solid rim, made by taking an outline inset by 1.5 out
  // of the full one.
  const layer = (up: number, fill: string): Marks => [
    at.top(rect(0, 0, width, depth, 10), fill, up, 0.7),
    at.top([...rect(0, 0, width, depth, 10), ...hole(rect(1.5, 1.5, width - 3, depth - 3, 9))], sky, up),
  ];
  // Stands four bars on a sheet. at.at turns each point on the sheet into the origin of that bar's
  // own block; with x 46 the bars start at 46, 56, 66 and 76.
  const chart = (x: number, y: number, up: number): Marks =>
    [16, 28, 38, 23].map((height, i) => {
      // There must be a pair of tones for each height, since the cast hides a missing one.
      const tones = [
        [rose, pink],
        [pink, wine],
        [blush, rose],
        [rose, pink],
      ][i] as [string, string];
      return block(...at.at(x + i * 10, y, up)).frontSolid(rect(0, 0, 7, height, 1), tones, 4);
    });
  // Listed from the base upwards, so higher sheets come after the ones they cover.
  return [
    at.topSolid(rect(0, 0, width, depth, 12), [cyan, sky], 10, 8),
    at.top(rect(4, 4, width - 8, depth - 8, 9), white, 8),
    at.top(rect(9, 12, width - 18, depth - 24, 4), deep, 8),
    layer(46, cyan),
    at.top(rect(9, 10, 30, 34, 4), blue, 46),
    at.top(bust(14, 14, 20), white, 46),
    at.top(textLines(46, 44, 38, 10, [1, 1, 1, 0.6], 5), white, 46),
    layer(88, pale),
    at.top(textLines(8, 70, 30, 10, [1, 1, 1, 0.6], 5), blue, 88),
    at.top([...rect(8, 10, 14, 18, 2), ...rect(26, 10, 14, 18, 2)], blue, 88),
    chart(46, 24, 88),
    layer(130, cyan),
    at.top(rect(46, 14, 32, 50, 3), white, 130),
    at.top(textLines(51, 58, 20, 11, [1, 1, 1, 0.6], 5), blue, 130),
    at.frontSolid(rect(75, 130, 6, 6, 3), [deep, deep], 50, 14),
    chart(6, 52, 130),
  ];
};
