import type { Block, Marks } from '../draw/block';
import { band, disc, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { gold, pink, rose, wine, yellow, orange } = palette;

export const pinkLock = [rose, pink] as const;
export const yellowLock = [yellow, gold] as const;

type Look = { width?: number; tones?: readonly [string, string]; mark?: 'keyhole' | 'person' };

export function padlock(at: Block, { width = 54, tones = pinkLock, mark }: Look = {}): Marks {
  const [height, depth, middle] = [width * 0.86, width * 0.34, width / 2];
  const shackle = band(
    [
      width * 0.2,
      height * 0.9,
      width * 0.2,
      width * 1.4,
      width * 0.8,
      width * 1.4,
      width * 0.8,
      height * 0.9,
    ],
    width * 0.17,
    width * 0.3,
    'flat',
  );
  const keyhole = [
    ...disc(middle, height * 0.6, width * 0.11),
    ...band([middle, height * 0.6, middle, height * 0.26], width * 0.11),
  ];
  const person = [
    ...disc(middle, height * 0.64, width * 0.14),
    ...rect(width * 0.24, height * 0.16, width * 0.52, width * 0.24, [0, 0, width * 0.2, width * 0.2]),
  ];
  return [
    at.frontSolid(shackle, tones, width * 0.14, depth * 0.3),
    at.frontSolid(rect(0, 0, width, height, width * 0.15), tones, depth),
    mark === 'keyhole' ? at.front(keyhole, wine) : [],
    mark === 'person' ? at.front(person, orange) : [],
  ];
}
