import { type Block, block, type Marks } from '../draw/block';
import { arc, moved, type Outline, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep } = palette;

/** A telephone receiver round a middle; as a front shows it, it opens to the upper right. */
export const receiver = (radius: number): Outline => {
  const lean = 203;
  const ends = [lean - 52, lean + 52].flatMap((degrees, i) => {
    const turn = ((degrees + (i ? 10 : -10)) * Math.PI) / 180;
    const start = (degrees * Math.PI) / 180;
    const place = (inwards: number, aside: number) => [
      radius * (Math.cos(start) * 1.16 - inwards * Math.cos(turn) - aside * Math.sin(turn)),
      radius * (Math.sin(start) * 1.16 - inwards * Math.sin(turn) + aside * Math.cos(turn)),
    ];
    const corners = [place(0, -0.28), place(0.62, -0.28), place(0.62, 0.28), place(0, 0.28)];
    return polygon(
      corners.flat(),
      [0.16, 0.07, 0.07, 0.16].map((share) => share * radius),
    );
  });
  const handle = arc(0, 0, radius, radius * 0.3, lean - 54, lean + 54);
  return moved([...handle, ...ends], radius * 0.5, radius * 0.2);
};

export const handset = (at: Block, radius: number): Marks =>
  at.frontSolid(receiver(radius), [blue, deep], radius * 0.22);

/** A handset that a ring runs round. */
export const orbitedHandset = (x: number, y: number, radius: number): Marks => {
  const [at, width] = [block(x, y), radius * 0.16];
  const half = (from: number) =>
    at.topSolid(arc(0, 0, radius * 0.8, width, from, from + 180), [cyan, deep], width * 0.8);
  return [half(-45), handset(at, radius), half(135)];
};
