import { polygon } from '../draw/outlines';

/** A star round a middle, its first point upwards. */
export const star = (x: number, y: number, outer: number, inner: number, points = 5) =>
  polygon(
    Array.from({ length: 2 * points }, (_, i) => {
      const [turn, reach] = [((90 + (i * 180) / points) * Math.PI) / 180, i % 2 ? inner : outer];
      return [x + reach * Math.cos(turn), y + reach * Math.sin(turn)];
    }).flat(),
  );
