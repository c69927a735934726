import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { television, televisionPlace } from '../masters/television';

const { pale, pink, wine } = palette;

export const IngenTVIcon = () => {
  const at = televisionPlace();
  return [
    television(at, { screen: pale }),
    at.frontSolid([...band([68, 30, 118, 80], 16), ...band([68, 80, 118, 30], 16)], [pink, wine], 8, -4),
  ];
};
