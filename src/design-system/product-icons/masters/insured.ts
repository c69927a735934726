import type { Marks } from '../draw/block';
import { block } from '../draw/block';
import { band, polygon } from '../draw/outlines';
import { palette } from '../draw/palette';
import { certificate } from './certificate';
import { phone } from './phone';

const { blue, cyan, deep, violet, white } = palette;

/** The sheet of an insurance that stands before the right half of a device. */
export const policy = (lines: number[]): Marks =>
  certificate(block(126, 230), { width: 88, height: 110, lines });

export const insuredPlace = () => block(48, 208);

export const insuredPhone = (lines: number[], mark: Marks = []): Marks => [
  phone(insuredPlace(), { width: 98, height: 148, screen: cyan, slot: violet }),
  mark,
  policy(lines),
];

/** The tag of the plus insurances, laid across device and sheet. */
export const plusTag = (x: number, y: number): Marks => {
  const at = block(x, y);
  return [
    at.frontSolid(polygon([0, 22, 14, 0, 86, 0, 100, 22, 86, 44, 14, 44], 5), [blue, deep], 9),
    at.front([...band([36, 22, 64, 22], 9), ...band([50, 8, 50, 36], 9)], white),
  ];
};
