import { block } from '../draw/block';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { lockPlace } from '../masters/guarded';
import { padlock } from '../masters/padlock';
import { wifi } from '../masters/wifi';

const { blue, deep, pale } = palette;

export const NUVELVPNIcon = () => {
  const at = block(116, 118);
  return [
    at.frontSolid(disc(0, 0, 84), [blue, deep], 20),
    at.front(wifi(0, -34, 82), pale),
    padlock(lockPlace()),
  ];
};
