import { faceOn } from '../draw/block';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { continents } from '../masters/globe';

const { sky, violet } = palette;

export const WebAccessIcon = () => {
  const globe = faceOn(120, 120);
  return [globe(disc(0, 0, 107), sky), globe(continents(0, 0, 107), violet)];
};
