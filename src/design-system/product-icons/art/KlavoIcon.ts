import { block, centred } from '../draw/block';
import { band, disc, rect, ring } from '../draw/outlines';
import { palette } from '../draw/palette';
import { browserWindow } from '../masters/browserWindow';
import { textLines } from '../masters/certificate';

const { blue, deep, white } = palette;
const page = '#e6faff';

export const KlavoIcon = () => {
  const [at, glass] = [centred(186, 122, 12, 116, 118), block(164, 156)];
  const lines = [81, 54, 27];
  return [
    browserWindow(at, { width: 186, height: 122, page }),
    at.front(
      lines.flatMap((y) => rect(20, y - 10, 20, 20, 4)),
      blue,
    ),
    at.front(
      lines.slice(0, 2).flatMap((y) => band([25, y, 29, y - 4, 36, y + 4], 3.4)),
      white,
    ),
    at.front(
      lines.flatMap((y) => textLines(50, y + 9, 60, 11, [1, 0.7], 6)),
      blue,
    ),
    glass.frontSolid([...band([26, -26, 56, -56], 17)], [blue, deep], 10),
    glass.frontSolid(ring(0, 0, 36, 12), [blue, deep], 10),
    glass.front(disc(0, 0, 30.5), page),
  ];
};
