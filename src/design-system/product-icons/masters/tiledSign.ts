import { block, type Marks } from '../draw/block';
import { palette } from '../draw/palette';
import { lemniscate } from './infinity';
import { bust } from './person';
import { tile } from './tile';

const { blue, cyan, deep, gold, pale, pink, rose, violet } = palette;

/** The plates round the sign of a plan range, as places from its middle. */
const plates = (yellowEdge: string): [number, number, number, readonly [string, string]][] => [
  [30, -86, 33, [rose, pink]],
  [-42, 26, 16, [rose, pink]],
  [-66, 76, 27, [gold, yellowEdge]],
  [-56, -30, 26, [pale, cyan]],
  [46, 26, 23, [pale, blue]],
  [91, -36, 27, [pale, blue]],
  [90, 36, 16, [pale, blue]],
  [-96, 16, 24, [blue, deep]],
  [56, 64, 18, [blue, deep]],
  [-90, -66, 18, [deep, violet]],
  [44, -24, 9, [deep, deep]],
];

export const tiledSign = (x: number, y: number, yellowEdge: string): Marks => [
  lemniscate(block(x, y), 30),
  plates(yellowEdge).map(([right, down, size, tones]) => tile(x + right, y + down, size, tones)),
];

/** Three people who look over the upper edge of a sign of the given size. */
export const onlookers = (x: number, y: number, radius: number): Marks => {
  const people = [
    [-3.05, 1.7, 1.3],
    [-1.8, 1.75, 1.6],
    [-0.3, 1.2, 1.3],
  ] as const;
  return block(x, y).front(
    people.flatMap(([right, up, size]) => bust(right * radius, up * radius, size * radius)),
    blue,
  );
};
