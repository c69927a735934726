/*
 * Puts a white circular arrow on the front of a data box; both use one placement, and x 58 is half
 * the box's 116.
 */
import { palette } from '../draw/palette';
import { circularArrow } from '../masters/circularArrow';
import { dataBox } from '../masters/dataBox';
import { boxPlace } from '../masters/letteredBox';

const { white } = palette;

export const DataReloadIcon = () => {
  const at = boxPlace();
  return [dataBox(at, { size: 116 }), at.front(circularArrow(58, 38, 26, 11), white)];
};
