import { block, centred } from '../draw/block';
import { mapOutline, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { cyan, deep } = palette;

export const PirsatuIcon = () => {
  const [left, right] = [block(40, 186), block(200, 92)];
  const arrow = polygon([-12, 0, 12, 0, 12, 50, 30, 50, 0, 88, -30, 50, -12, 50], [3, 3, 0, 4, 4, 4, 0]);
  return [
    phone(centred(94, 146, 11), { width: 94, height: 146 }),
    left.frontSolid(arrow, [cyan, deep], 10),
    right.frontSolid(
      mapOutline(arrow, ([x, y]) => [-x, -y]),
      [cyan, deep],
      10,
    ),
  ];
};
