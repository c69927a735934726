import { line, move, scale } from './draw';

/**
 * Centre lines of figures and letters, 20 high for strokes 2.8 wide, with each one's width. No stroke crosses
 * itself or runs along another, so that each can be cut out.
 */
const glyphs: Record<string, readonly [width: number, path: string]> = {
  0: [
    14,
    'M7 1.4C10.8 1.4 12.6 4.8 12.6 10C12.6 15.2 10.8 18.6 7 18.6C3.2 18.6 1.4 15.2 1.4 10C1.4 4.8 3.2 1.4 7 1.4Z',
  ],
  1: [8, 'M6.6 20V0M6.5 0.6C5.4 3.2 3 4.7 0 5'],
  2: [
    13,
    'M1.4 6.6C1.4 3.2 3.5 1.4 6.5 1.4C9.6 1.4 11.5 3.2 11.5 5.9C11.5 8.5 9.9 10.2 7.3 12.4C4.3 14.9 2.1 16.6 1.8 18.6H13',
  ],
  3: [
    14,
    'M1.5 5.6C1.9 3 3.9 1.4 6.8 1.4C10 1.4 12 3 12 5.5C12 8 10 9.5 7 9.5H5.2M7 9.5C10.5 9.5 12.6 11.2 12.6 14C12.6 16.9 10.3 18.6 6.9 18.6C3.6 18.6 1.5 17 1.2 14.2',
  ],
  4: [15, 'M10.6 1.6L1.6 14.2H10.6ZM10.6 14.2V20M10.8 14.2H15'],
  5: [
    13,
    'M11.8 1.4H3.2L2.2 9.8C3.3 8.5 4.9 7.8 6.7 7.8C9.7 7.8 11.6 9.9 11.6 13.1C11.6 16.4 9.5 18.6 6.3 18.6C3.6 18.6 1.7 17.2 1.2 14.7',
  ],
  6: [
    14,
    'M12 4.2C11 2.3 9.5 1.4 7.5 1.4C3.5 1.4 1.4 5.4 1.4 13M1.4 13A5.6 5.6 0 0 1 12.6 13A5.6 5.6 0 0 1 1.4 13Z',
  ],
  7: [13, 'M0.4 1.4H11.4C8 6.2 5.2 12.4 5.2 20'],
  8: [14, 'M7 1.4A4.6 4 0 0 1 7 9.4A4.6 4 0 0 1 7 1.4ZM7 9.4A5.6 4.6 0 0 1 7 18.6A5.6 4.6 0 0 1 7 9.4Z'],
  9: [
    13,
    'M1.6 15.8C2.5 17.7 4 18.6 5.8 18.6C9.6 18.6 11.6 14.6 11.6 7M11.6 7A5.1 5.6 0 0 1 1.4 7A5.1 5.6 0 0 1 11.6 7Z',
  ],
  A: [18, 'M0.8 20L7.9 1.4H10.1L17.2 20M3.4 14.2H14.6'],
  B: [14, 'M1.4 1.4H7.4A4.2 4.1 0 0 1 7.4 9.6H1.4ZM1.4 9.6H8A4.6 4.5 0 0 1 8 18.6H1.4Z'],
  G: [
    17,
    'M15.2 5.2C14 2.9 11.8 1.4 9 1.4C4.6 1.4 1.4 4.8 1.4 10C1.4 15.2 4.6 18.6 9.2 18.6C13 18.6 15.6 16 15.6 11.2H9.4',
  ],
  I: [2.8, 'M1.4 0V20'],
  K: [15, 'M1.4 0V20M13.4 0L2 11.6M5.8 8L14 20'],
  k: [12, 'M1.4 0V20M10.4 5.6L2 13.4M5 10.8L10.9 20'],
  r: [9, 'M1.4 5.6V20M1.4 11.2C1.8 8.2 4.4 6.4 8.6 7'],
};

/** Figures and letters about a middle point; `height` is that of a capital, `weight` the width of its strokes. */
export const text = (...setting: Parameters<typeof strokes>) => strokes(...setting).join('');

/** The same stroke by stroke, to be cut out. */
export function strokes(
  characters: string,
  x: number,
  y: number,
  height: number,
  weight = 0.14 * height,
  gap = 3,
) {
  const factor = (height - weight) / 17.2;
  const letters = [...characters].map((character) => glyphs[character] ?? ([0, ''] as const));
  let left = x - (factor * letters.reduce((sum, [width]) => sum + width + gap, -gap)) / 2;
  return letters.flatMap(([width, path]) => {
    const centres = move(scale(path, factor, 0, 0), left, y - 10 * factor).match(/M[^M]+/g) ?? [];
    left += factor * (width + gap);
    return centres.map((centre) => line(centre, weight, 'flat'));
  });
}
