import { palette } from '../draw/palette';
import { rosette, rosettePlace } from '../masters/rosette';
import { wifi } from '../masters/wifi';

const { blue } = palette;

export const TulmoGarantiIcon = () => {
  const at = rosettePlace();
  return [rosette(at), at.front(wifi(0, -26, 58), blue)];
};
