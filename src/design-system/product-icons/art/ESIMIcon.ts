/*
 * Draws a chip with pins above and below, carrying a card shape with one slanted corner.
 */
import { centred } from '../draw/block';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';
import { chip } from '../masters/simCard';

const { blue, deep, pale } = palette;

/**
 * Returns five pins as one outline, 22 apart, reaching between the two given heights.
 */
const pins = (from: number, to: number) =>
  [0, 1, 2, 3, 4].flatMap((i) => rect(20 + i * 22, from, 10, to - from, 2));

export const ESIMIcon = () => {
  const at = centred(128, 128, 14);
  // The outer pins are listed before the body and run 10 units into it, so no gap shows where they
  // meet its edge.
  return [
    at.frontSolid([...pins(-14, 10), ...pins(118, 142)], [blue, deep], 6, 5),
    at.frontSolid(rect(0, 0, 128, 128, 12), [blue, deep], 14),
    at.front([...pins(6, 20), ...pins(108, 122)], pale, 0, 0.5),
    at.front(polygon([32, 28, 96, 28, 96, 82, 78, 100, 32, 100], 6), pale),
    at.front(chip(42, 38, 36, 28), blue),
  ];
};
