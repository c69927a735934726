import { centred } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { browserWindow } from '../masters/browserWindow';
import { orbitedHandset } from '../masters/handset';

const { blue, cyan, pale, pink, white } = palette;

export const ZuradiVedivevuvedIcon = () => {
  const at = centred(190, 126, 12, 120, 118);
  const rows = [0, 1, 2, 3, 4].map((line) => 50 - line * 9);
  return [
    browserWindow(at, { width: 190, height: 126, page: cyan, dots: white }),
    at.front([...rect(13, 13, 80, 82, 5), ...rect(101, 66, 76, 29, 5), ...rect(101, 7, 76, 52, 5)], pale),
    orbitedHandset(...at.at(53, 0, 54), 32),
    at.front(
      rows.slice(1).flatMap((y) => disc(110, y, 3)),
      blue,
    ),
    at.front(disc(110, 50, 3), pink),
    at.front(
      rows.flatMap((y) => rect(119, y - 2, 48, 4, 2)),
      cyan,
    ),
  ];
};
