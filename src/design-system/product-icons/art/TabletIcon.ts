import { centred } from '../draw/block';
import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { deep, mist } = palette;

export const TabletIcon = () => {
  const at = centred(184, 126, 15, 120, 118);
  return [
    phone(at, { width: 184, height: 126, screen: mist, slot: null }),
    at.front(band([7.5, 54, 7.5, 72], 5), deep),
  ];
};
