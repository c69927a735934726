import { block, centred } from '../draw/block';
import { arc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { foldedSheet } from '../masters/foldedSheet';

const { blue, cyan, mist } = palette;

/** A gull with both wings raised, level although the plane it flies on is not. */
const gull = (x: number, y: number, size: number) => {
  const [right, up] = [size * 0.87, size * 0.5];
  return block(x, y).frontSolid(
    [...arc(-right, up, size, size * 0.3, 2, 100), ...arc(right, -up, size, size * 0.3, 20, 118)],
    [cyan, blue],
    size * 0.34,
  );
};

export const IngenBindingIcon = () => [
  foldedSheet(centred(124, 160, 7, 138, 118), 124, 160, mist, cyan),
  gull(164, 92, 21),
  gull(76, 140, 32),
  gull(158, 172, 25),
];
