import { block } from '../draw/block';
import { band, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { chip } from '../masters/simCard';

const { blue, deep, paper, pink, rose, white } = palette;
const strip = '#93f0ff';

export const PrepaidSIMIcon = () => {
  const [at, tile] = [block(74, 226), block(48, 112)];
  const card = polygon([0, 0, 144, 0, 144, 116, 104, 156, 62, 156, 62, 94, 0, 94], [11, 11, 9, 9, 0, 0, 0]);
  return [
    at.frontSolid(card, [blue, deep], 14),
    at.top(rect(62, 0, 38, 14), strip, 156),
    at.top(rect(0, 0, 62, 14), strip, 94),
    at.front(chip(22, 20, 70, 54), paper),
    tile.frontSolid(rect(0, 0, 60, 60, 8), [rose, pink], 15),
    tile.front([...band([15, 30, 45, 30], 9), ...band([30, 15, 30, 45], 9)], white),
  ];
};
