import { centred } from '../draw/block';
import { polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, deep, pale } = palette;

const star = (x: number, y: number) =>
  polygon(
    Array.from({ length: 10 }, (_, i) => {
      const [turn, reach] = [((90 + i * 36) * Math.PI) / 180, i % 2 ? 4 : 9.6];
      return [x + reach * Math.cos(turn), y + reach * Math.sin(turn)];
    }).flat(),
  );

export const EUInkludertIcon = () => {
  const at = centred(188, 122, 10, 120, 116);
  const stars = Array.from({ length: 12 }, (_, i) => (i * Math.PI) / 6);
  return [
    at.frontSolid(rect(0, 0, 188, 122, 8), [blue, deep], 10),
    at.front(
      stars.flatMap((turn) => star(94 + 43 * Math.cos(turn), 61 + 43 * Math.sin(turn))),
      pale,
    ),
  ];
};
