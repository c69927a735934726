import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { rosette, rosettePlace } from '../masters/rosette';

const { blue } = palette;

export const HemsaGarantiIcon = () => {
  const at = rosettePlace();
  return [rosette(at), at.front(band([-26, 0, -7, -19, 28, 18], 14), blue)];
};
