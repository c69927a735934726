import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { padlock, yellowLock } from '../masters/padlock';
import { wifi } from '../masters/wifi';

const { blue } = palette;

export const NUVELBasisWiFiIcon = () => [
  block(120, 176).front(wifi(0, 0, 142, false), blue),
  padlock(block(106, 230), { tones: yellowLock }),
];
