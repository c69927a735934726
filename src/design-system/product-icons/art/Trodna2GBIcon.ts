import { caption } from '../draw/lettering';
import { palette } from '../draw/palette';
import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

const { deep, white } = palette;

export const Trodna2GBIcon = () => {
  const at = boxPlace();
  return [
    dataBox(at, { size: 116, level: 0.3 }),
    at.frontSolid(caption('2', 'GB', 58, 34, 44), [white, deep], 4, -3),
  ];
};
