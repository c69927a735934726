/*
 * Draws a phone crossed by a lettered name plate.
 */
import { block, centred } from '../draw/block';
import { lettering } from '../draw/lettering';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { deep, navy, white } = palette;

export const DUVOIcon = () => {
  // The plate has its own placement, and at 176 it is wider than the phone's 108, so it sticks out
  // on both sides.
  const plate = block(44, 182);
  return [
    phone(centred(108, 162, 13), { width: 108 }),
    plate.frontSolid(rect(0, 0, 176, 56, [4, 20, 4, 20]), [deep, navy], 10),
    plate.front(lettering('DUVO', 22, 13, 31, 2.3), white),
  ];
};
