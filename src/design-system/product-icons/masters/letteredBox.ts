import { centred, type Marks } from '../draw/block';
import { caption } from '../draw/lettering';
import { palette } from '../draw/palette';
import { dataBox } from './dataBox';

const { white } = palette;

export const boxPlace = () => centred(116, 93, 116);

/** The box of a data plan, with its amount or size on the front. */
export const letteredBox = (large: string, small = ''): Marks => {
  const at = boxPlace();
  return [dataBox(at, { size: 116 }), at.front(caption(large, small, 58, 16, 48), white)];
};
