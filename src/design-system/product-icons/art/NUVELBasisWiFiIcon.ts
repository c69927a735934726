import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { padlock, yellowLock } from '../masters/padlock';
import { wifiArcs } from '../masters/wifi';

const { blue } = palette;

export const NUVELBasisWiFiIcon = () => [
  block(120, 176).front(wifiArcs(0, 0, 142), blue),
  padlock(block(106, 230), { tones: yellowLock }),
];
