import { block } from '../draw/block';
import { band, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { filteredWindow } from '../masters/filteredWindow';

const { blue, deep, paper, white } = palette;

export const TavrelPlussIcon = () => {
  const tile = block(172, 220);
  return [
    filteredWindow(-9, paper),
    tile.frontSolid(rect(0, 0, 56, 56, 8), [blue, deep], 10),
    tile.front([...band([13, 28, 43, 28], 9), ...band([28, 13, 28, 43], 9)], white),
  ];
};
