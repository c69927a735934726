import { block, faceOn, type Marks } from '../draw/block';
import { band, disc } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep } = palette;

export const LegacyIcon = () => {
  const size = 100;
  const at = block(120, 218);
  const corner = (x: number, y: number, up: number) => at.at(x * size, y * size, up * size);
  const rod = (from: readonly [number, number, number], to: readonly [number, number, number]) =>
    faceOn(0, 0)(
      band(
        [corner(...from), corner(...to)].flatMap(([x, y]) => [x, -y]),
        8,
      ),
      deep,
    );
  const ball = (...place: [number, number, number]): Marks => {
    const [x, y] = corner(...place);
    return [faceOn(x, y)(disc(0, 0, 15), blue), faceOn(x, y)(disc(4, 5, 4.5), cyan)];
  };
  return [
    rod([1, 1, 0], [1, 1, 1]),
    rod([1, 1, 0], [0, 1, 0]),
    rod([1, 1, 0], [1, 0, 0]),
    faceOn(120, 118)(disc(0, 0, 50), '#74e9fb'),
    rod([0, 1, 0], [0, 1, 1]),
    rod([1, 0, 0], [1, 0, 1]),
    rod([0, 1, 0], [0, 0, 0]),
    rod([1, 0, 0], [0, 0, 0]),
    rod([0, 1, 1], [1, 1, 1]),
    rod([1, 0, 1], [1, 1, 1]),
    rod([0, 1, 1], [0, 0, 1]),
    rod([1, 0, 1], [0, 0, 1]),
    rod([0, 0, 0], [0, 0, 1]),
    ball(1, 1, 1),
    ball(0, 1, 0),
    ball(1, 0, 0),
    ball(0, 1, 1),
    ball(1, 0, 1),
    ball(0, 0, 0),
    ball(0, 0, 1),
  ];
};
