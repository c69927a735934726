import { block } from '../draw/block';
import { disc, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { bow } from '../masters/bow';

const { blue, cyan, deep, mist, pink, rose, sky, white } = palette;

export const FreeMMSIcon = () => {
  const at = block(74, 220);
  const [width, height] = [156, 104];
  return [
    at.frontSolid(rect(0, 0, width, height, 8), [cyan, blue], 7, 44),
    at.frontSolid(rect(0, 0, width, height, 8), [sky, blue], 7, 22),
    at.frontSolid(rect(0, 0, width, height, 8), [sky, deep], 7),
    at.front(rect(7, 7, width - 14, height - 14, 4), mist),
    at.front(disc(118, 72, 11), white),
    at.front(polygon([7, 7, 143, 7, 143, 30, 108, 58, 78, 26], 3), cyan, 0, 0.84),
    at.front(polygon([7, 7, 112, 7, 50, 70, 7, 32], 3), blue, 0, 0.84),
    at.front(rect(64, 0, 17, height), rose),
    at.top(rect(64, 0, 17, 51), pink, height),
    bow(at, 72, height + 2, 44),
  ];
};
