import { block, type Marks } from '../draw/block';
import { band, disc, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { certificate, textLines } from './certificate';

const { blue, cyan, deep, pale, pink, rose, white } = palette;

/** A document before a lined one, with a framed picture of a note in front. */
export const documents = (): Marks => {
  const picture = block(115, 224);
  return [
    certificate(block(81, 186), { width: 92, height: 120, lines: [1, 1, 1, 1], sealed: false }),
    block(53, 206).frontSolid(polygon([0, 0, 88, 0, 88, 92, 62, 118, 0, 118], 6), [blue, deep], 9),
    block(53, 206).front(textLines(14, 98, 56, 15, [0.6, 1, 1]), white),
    picture.frontSolid(rect(0, 0, 92, 76, 8), [cyan, deep], 9),
    picture.front(rect(8, 8, 76, 60, 4), pale),
    picture.frontSolid(
      [...disc(34, 22, 9), ...disc(60, 22, 9), ...band([40, 22, 40, 56, 66, 56, 66, 22], 6)],
      [rose, pink],
      5,
    ),
  ];
};
