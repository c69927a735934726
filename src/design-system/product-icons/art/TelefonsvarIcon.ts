import { block } from '../draw/block';
import { arc, disc, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, navy, pale, pink, rose, wine } = palette;

export const TelefonsvarIcon = () => {
  const at = block(56, 228);
  const [width, height] = [168, 80];
  const speaker = block(...at.at(50, 12, 44));
  return [
    at.frontSolid(
      polygon([0, height, width / 2, height + 54, width, height], [4, 14, 4]),
      [deep, navy],
      8,
      22,
    ),
    at.front(rect(2, 30, width - 2, height - 32, 3), navy, 15),
    speaker.frontSolid(rect(0, 0, 56, 88, 9), [cyan, blue], 12),
    speaker.front(rect(3, 3, 50, 82, 7), pale),
    speaker.front([...disc(28, 40, 17), ...disc(28, 70, 8)], blue),
    speaker.front([...disc(28, 40, 7), ...disc(28, 70, 3.5)], pale),
    speaker.frontSolid(arc(40, 56, 34, 9, -24, 38), [pink, wine], 5),
    speaker.frontSolid(arc(40, 56, 54, 9, -20, 34), [rose, pink], 5),
    at.frontSolid(
      polygon([0, 0, width, 0, width, height, width / 2, 36, 0, height], [8, 8, 3, 8, 3]),
      [blue, deep],
      14,
    ),
    at.front(polygon([5, 3, width / 2, 48, width - 5, 3], [4, 10, 4]), cyan),
  ];
};
