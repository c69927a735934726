/*
 * Draws a globe seen face on, with a padlock over it. Sea and continents share one centre and the
 * radius 96, so they must change together.
 */
import { block, faceOn } from '../draw/block';
import { disc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { continents } from '../masters/globe';
import { padlock } from '../masters/padlock';

const { blue, pale } = palette;

export const DatasperreUtlandIcon = () => {
  const globe = faceOn(110, 108);
  return [
    globe(disc(0, 0, 96), blue),
    globe(continents(0, 0, 96), pale),
    padlock(block(162, 226), { width: 62, mark: 'keyhole' }),
  ];
};
