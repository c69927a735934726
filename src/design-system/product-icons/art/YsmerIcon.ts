import { block } from '../draw/block';
import { disc, moved, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, pale, sky } = palette;

const cloud = (width: number) => [
  ...rect(0, 0, width, width * 0.4, width * 0.2),
  ...disc(width * 0.34, width * 0.38, width * 0.2),
  ...disc(width * 0.62, width * 0.42, width * 0.26),
];

export const YsmerIcon = () => {
  const behind = block(32, 158);
  return [
    behind.frontSolid(cloud(116), [sky, cyan], 20),
    behind.front(moved(cloud(111), 2.5, 2), pale),
    block(76, 232).frontSolid(cloud(152), [blue, deep], 24),
    block(206, 40).frontSolid(disc(0, 0, 22), [blue, deep], 10),
  ];
};
