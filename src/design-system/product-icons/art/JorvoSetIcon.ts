import { block } from '../draw/block';
import { disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { jorvoScreen } from '../masters/jorvoScreen';
import { modem } from '../masters/modem';
import { television } from '../masters/television';

const { blue, deep, pale, rose, screen } = palette;

export const JorvoSetIcon = () => {
  const [at, remote] = [block(18, 183), block(46, 227)];
  return [
    television(at, { width: 160, screen }),
    jorvoScreen(at, 160),
    modem(block(150, 233), 90),
    remote.topSolid(rect(0, 0, 64, 24, 9), [blue, deep], 8, 4),
    remote.top(disc(14, 12, 7), rose, 4),
    remote.top(
      [30, 40, 50].flatMap((x) => [...disc(x, 7, 2.6), ...disc(x, 17, 2.6)]),
      pale,
      4,
    ),
  ];
};
