import { block } from '../draw/block';
import { disc, rect, sector } from '../draw/outlines';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { customer } from '../masters/person';

const { blue, deep, pale, rose } = palette;

export const WendraFlendoIcon = () => {
  const watch = block(172, 58);
  return [
    dataBox(block(120, 208), { size: 100, letters: 'GB' }),
    watch.frontSolid([...disc(0, 0, 32), ...rect(-6, 28, 12, 13, 3)], [blue, deep], 11),
    watch.front(disc(0, 0, 25), pale),
    watch.front(sector(0, 0, 21, 0, 90), rose),
    customer(block(42, 230), 64),
  ];
};
