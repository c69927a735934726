import { type Block, block, type Marks } from '../draw/block';
import { disc, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, paper, rose, violet } = palette;

/** Two tails with notched ends that hang from a middle. */
const tails = (x: number, y: number, length: number, width: number) =>
  [-1, 1].flatMap((side) =>
    polygon([
      x + side * width * 0.05,
      y,
      x + side * width * 0.45,
      y - length,
      x + side * width * 0.95,
      y - length * 0.82,
      x + side * width * 1.5,
      y - length * 0.93,
      x + side * width * 1.05,
      y,
    ]),
  );

export const rosettePlace = () => block(122, 96);

/** The large rosette of a guarantee; its sign is drawn on the face round the block's corner. */
export function rosette(at: Block): Marks {
  const radius = 72;
  return [
    at.frontSolid(tails(0, -radius * 0.5, radius, radius * 0.55), [blue, deep], radius * 0.1, radius * 0.1),
    at.frontSolid(disc(0, 0, radius), [blue, deep], radius * 0.2),
    at.front(disc(0, 0, radius * 0.78), paper),
  ];
}

/** The small seal of a certificate. */
export const seal = (at: Block, x: number, y: number, radius: number): Marks => [
  at.front(tails(x, y, radius * 2, radius * 0.7), violet),
  at.front(disc(x, y, radius), rose),
];
