import { band, disc, moved, type Outline, ring } from './outlines';

/** Middle lines of round letters, 10 high: each line is its bend and then x and y in turn. */
const letters: Record<string, number[][]> = {
  '0': [[3.2, 3.2, 10, 6.4, 10, 6.4, 0, 0, 0, 0, 10, 3.3, 10]],
  '2': [
    [2.9, 0, 7.6, 0, 10, 6, 10, 6, 5.6, 0.2, 0.2],
    [0, 0, 0, 6.2, 0],
  ],
  '3': [
    [2.3, 0, 10, 6, 10, 6, 5.3, 2.4, 5.3],
    [2.6, 2.4, 5.3, 6.3, 5.3, 6.3, 0, 0, 0],
  ],
  '4': [
    [0.2, 3.4, 10, 0, 3, 7, 3],
    [0, 5.2, 6, 5.2, 0],
  ],
  '5': [
    [0.2, 5.6, 10, 0.5, 10, 0.3, 5.9, 3, 5.9],
    [2.8, 0.6, 5.9, 6.2, 5.9, 6.2, 0, 0, 0],
  ],
  '7': [[0.4, 0, 10, 6, 10, 2, 0]],
  '8': [
    [2.3, 3, 5.3, 6, 5.3, 6, 10, 0.4, 10, 0.4, 5.3, 3.3, 5.3],
    [2.6, 3, 5.3, 6.4, 5.3, 6.4, 0, 0, 0, 0, 5.3, 3.3, 5.3],
  ],
  B: [
    [0, 0, 10, 0, 0],
    [2.3, 0, 10, 5.7, 10, 5.7, 5.3, 0, 5.3],
    [2.6, 0, 5.3, 6.2, 5.3, 6.2, 0, 0, 0],
  ],
  D: [
    [0, 0, 10, 0, 0],
    [4, 0, 10, 6.6, 10, 6.6, 0, 0, 0],
  ],
  E: [
    [0.2, 5, 10, 0, 10, 0, 0, 5, 0],
    [0, 0, 5.1, 4.4, 5.1],
  ],
  G: [[3.3, 6.8, 8.2, 6.4, 10, 0, 10, 0, 0, 7, 0, 7, 4.8, 4.2, 4.8]],
  I: [[0, 0, 0, 0, 10]],
  J: [[2.5, 5, 10, 5, 0, 0, 0, 0, 2.4]],
  K: [
    [0, 0, 0, 0, 10],
    [0, 6, 10, 0.6, 4.6],
    [0, 2.4, 6, 6.4, 0],
  ],
  L: [[0.2, 0, 10, 0, 0, 5, 0]],
  M: [[0.2, 0, 0, 0, 10, 4, 4, 8, 10, 8, 0]],
  N: [[0.2, 0, 0, 0, 10, 7, 0, 7, 10]],
  O: [[4, 4, 10, 8, 10, 8, 0, 0, 0, 0, 10, 4.1, 10]],
  R: [
    [0, 0, 0, 0, 10],
    [2.7, 0, 10, 6, 10, 6, 4.4, 0, 4.4],
    [0, 3.4, 4.4, 6.4, 0],
  ],
  S: [[2.4, 5.8, 8.6, 5.8, 10, 0, 10, 0, 5.2, 6.2, 5.2, 6.2, 0, 0, 0, 0, 1.6]],
  T: [
    [0, 0, 10, 6.6, 10],
    [0, 3.3, 10, 3.3, 0],
  ],
  U: [[3.3, 0, 10, 0, 0, 6.8, 0, 6.8, 10]],
  V: [[0.2, 0, 10, 3.7, 0, 7.4, 10]],
  X: [
    [0, 0, 10, 7, 0],
    [0, 7, 10, 0, 0],
  ],
  o: [[3, 3, 6.4, 6, 6.4, 6, 0, 0, 0, 0, 6.4, 3.1, 6.4]],
  r: [
    [0, 0, 6.6, 0, 0],
    [2.8, 0, 3, 0, 6.5, 3.6, 6.5],
  ],
  v: [[0.2, 0, 6.5, 2.8, 0, 5.6, 6.5]],
  '+': [
    [0, 0, 5, 6, 5],
    [0, 3, 2, 3, 8],
  ],
  '-': [[0, 0, 4.6, 3.4, 4.6]],
  '!': [[0, 0, 10, 0, 5]],
  '?': [[2.4, 0, 8.4, 0, 10, 5.4, 10, 5.4, 5.8, 2.7, 5.8, 2.7, 4.4]],
  '%': [[0, 7, 10, 1, 0]],
};

/** What a sign has beside its lines. */
const extras: Record<string, Outline> = {
  '!': disc(0, 0, 1.3),
  '?': disc(2.1, 0, 1.3),
  '%': [...ring(1.2, 6.4, 1.7, 1.3), ...ring(5.2, 1.2, 1.7, 1.3)],
};

/** Lengthens a line at both ends, so that a stem is as high as the letters with a bar. */
function reaching(line: number[], by: number) {
  const beyond = ([x = 0, y = 0, nextX = 0, nextY = 0]: number[]) => {
    const length = Math.hypot(x - nextX, y - nextY);
    return [x + ((x - nextX) * by) / length, y + ((y - nextY) * by) / length];
  };
  const [beforeX = 0, beforeY = 0, endX = 0, endY = 0] = line.slice(-4);
  return [...beyond(line), ...line.slice(2, -2), ...beyond([endX, endY, beforeX, beforeY])];
}

/** Letters as outlines from their lower left corner. `weight`: line width at a height of 10. */
export function lettering(words: string, x: number, y: number, height: number, weight = 2.5): Outline {
  const scale = height / 10;
  const inner = 1 - weight / 10;
  let left = x + (weight * scale) / 2;
  return [...words].flatMap((sign) => {
    const lines = letters[sign] ?? [];
    const outline = lines.flatMap(([bend = 0, ...line]) =>
      band(
        reaching(
          line.map((value) => value * inner),
          weight / 2,
        ),
        weight,
        bend * inner,
      ),
    );
    const place = left;
    const width = Math.max(0, ...lines.flatMap(([, ...line]) => line.filter((_, i) => i % 2 === 0)));
    left += (width * inner + weight * 1.6) * scale;
    return moved([...outline, ...(extras[sign] ?? [])], place, y + (weight * scale) / 2, scale);
  });
}

const rightEnd = (outline: Outline) =>
  Math.max(0, ...outline.flatMap(({ steps }) => steps.map((step) => step.at(-1)?.[0] ?? 0)));

/** Letters that stand in the middle of a place, the small ones after the large ones. */
export function caption(large: string, small: string, x: number, y: number, height: number): Outline {
  const first = lettering(large, 0, 0, height);
  const all = [...first, ...lettering(small, rightEnd(first) + height * 0.1, 0, height * 0.6)];
  return moved(all, x - rightEnd(all) / 2, y);
}
