import { palette } from '../draw/palette';
import { circularArrow } from '../masters/circularArrow';
import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

const { deep, white } = palette;

export const VodeviIcon = () => {
  const at = boxPlace();
  const arrow = circularArrow(58, 39, 27, 11);
  return [dataBox(at, { size: 116, level: 0.85 }), at.frontSolid(arrow, [white, deep], 4, -3)];
};
