import { block, centred, type Marks } from '../draw/block';
import { band, rect, ring } from '../draw/outlines';
import { palette } from '../draw/palette';
import { browserWindow } from './browserWindow';
import { textLines } from './certificate';

const { cyan, pale, pink, rose } = palette;

/** A window whose page is locked by a key across it. */
export function filteredWindow(right: number, page: string = pale): Marks {
  const [at, key] = [centred(190, 124, 12, 120 + right, 118), block(76 + right, 178)];
  return [
    browserWindow(at, { width: 190, height: 124, page }),
    at.front([...rect(17, 22, 60, 66, 5), ...textLines(90, 88, 82, 16, [1, 1, 0.6], 8)], cyan),
    key.frontSolid(
      [
        ...ring(0, 0, 19, 12),
        ...band([23, 0, 116, 0], 12),
        ...band([88, 0, 88, -22], 11),
        ...band([108, 0, 108, -26], 11),
      ],
      [rose, pink],
      9,
    ),
  ];
}
