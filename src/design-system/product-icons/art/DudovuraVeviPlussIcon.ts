/*
 * Surrounds a cube of eight with five coloured tiles. Each tile has its own coordinates in the
 * view, so moving the cube does not move them.
 */
import { block } from '../draw/block';
import { palette } from '../draw/palette';
import { cubeOfEight } from '../masters/cube';
import { tile } from '../masters/tile';

const { bronze, cyan, deep, gold, navy, pale, pink, rose } = palette;

export const DudovuraVeviPlussIcon = () => [
  cubeOfEight(block(120, 220), 92),
  tile(50, 44, 36, [rose, pink]),
  tile(190, 46, 18, [pink, '#870b4d']),
  tile(28, 120, 24, [pale, cyan]),
  tile(214, 124, 16, [deep, navy]),
  tile(126, 208, 26, [gold, bronze]),
];
