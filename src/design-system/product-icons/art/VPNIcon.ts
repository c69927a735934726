import { faceOn } from '../draw/block';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { continents } from '../masters/globe';
import { badgePlace, badgeShield } from '../masters/guarded';
import { wifi } from '../masters/wifi';

const { blue, pale, sky, violet } = palette;

export const VPNIcon = () => {
  const globe = faceOn(108, 108);
  return [
    globe(disc(0, 0, 92), sky),
    globe(continents(0, 0, 92), blue),
    badgeShield(violet),
    badgePlace().front(wifi(0, 28, 46), pale),
  ];
};
