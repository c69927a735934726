import { centred } from '../draw/block';
import { band, disc, polygon, ring } from '../draw/outlines';
import { palette } from '../draw/palette';
import { phone } from '../masters/phone';

const { pink, rose, white } = palette;

export const ZizedorivivIcon = () => {
  const at = centred(104, 156, 12);
  const horns = [-1, 1].flatMap((side) =>
    polygon(
      [52 + side * 16, 92, 52 + side * 24, 103, 52 + side * 22, 120, 52 + side * 38, 102, 52 + side * 31, 78],
      [0, 6, 1.5, 12],
    ),
  );
  return [
    phone(at),
    at.frontSolid([...disc(52, 66, 32), ...horns], [rose, pink], 8, -6),
    at.front([...ring(52, 66, 18, 8), ...band([41, 77, 63, 55], 8)], white, -6),
  ];
};
