import { type Block, block, type Marks } from '../draw/block';
import { arc, mapOutline, moved, type Outline, polygon } from '../draw/outlines';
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

/** A handset that a flat ring runs round, tilted as the front is. */
export const orbitedHandset = (x: number, y: number, radius: number): Marks => {
  const at = block(x, y);
  const half = (from: number) => {
    const ring = arc(0, 0, radius, radius * 0.24, from, from + 180);
    return at.frontSolid(
      mapOutline(ring, ([right, up]) => [right, up * 0.4]),
      [cyan, deep],
      radius * 0.08,
    );
  };
  return [half(0), handset(at, radius * 0.9), half(180)];
};
