import { centred } from '../draw/block';
import { moved, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, pale } = palette;

const countries = [
  [
    4, 26, 12, 16, 22, 20, 26, 34, 29, 52, 38, 70, 46, 86, 60, 99, 74, 105, 88, 102, 92, 110, 72, 118, 54,
    111, 38, 97, 26, 77, 17, 57, 4, 44,
  ],
  [
    27, 19, 31, 2, 42, 4, 46, 22, 57, 33, 55, 47, 49, 55, 58, 72, 66, 83, 60, 95, 50, 84, 43, 69, 34, 49, 31,
    33,
  ],
  [64, 96, 75, 101, 86, 98, 85, 82, 99, 60, 88, 44, 67, 39, 61, 52, 73, 68, 70, 82],
  [10, 3, 18, -4, 23, 6, 20, 12, 10, 11],
  [-44, 90, -28, 83, -14, 90, -18, 101, -38, 101],
];

export const FriBrukSkandinaviaIcon = () => {
  const at = centred(170, 138, 11, 120, 117);
  return [
    at.frontSolid(rect(0, 0, 170, 138, 10), [blue, deep], 11),
    at.front(
      countries.flatMap((coast) => moved(polygon(coast, 2), 56, 12)),
      pale,
    ),
  ];
};
