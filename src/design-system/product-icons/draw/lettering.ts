import { arc, band, disc, moved, type Outline, type Point } from './outlines';

/** Middle lines of round letters on a grid 10 high: width, then lines with their bend. */
type Letter = { width: number; lines: [Point[], number | number[]][]; dots?: Point[] };

const letters: Record<string, Letter> = {
  '0': {
    width: 6.4,
    lines: [
      [
        [
          [3.2, 10],
          [6.4, 10],
          [6.4, 0],
          [0, 0],
          [0, 10],
          [3.3, 10],
        ],
        3.2,
      ],
    ],
  },
  '2': {
    width: 6,
    lines: [
      [
        [
          [0, 7.6],
          [0, 10],
          [6, 10],
          [6, 5.6],
          [0, 0],
          [6.2, 0],
        ],
        [0, 2.9, 2.9, 2, 0, 0],
      ],
    ],
  },
  '3': {
    width: 6,
    lines: [
      [
        [
          [0, 10],
          [6, 10],
          [6, 5.3],
          [2.4, 5.3],
        ],
        2.3,
      ],
      [
        [
          [2.4, 5.3],
          [6.3, 5.3],
          [6.3, 0],
          [0, 0],
        ],
        2.6,
      ],
    ],
  },
  '4': {
    width: 7,
    lines: [
      [
        [
          [5, 0],
          [5, 10],
          [4.6, 10],
          [0, 3],
          [7, 3],
        ],
        0.2,
      ],
    ],
  },
  '5': {
    width: 6,
    lines: [
      [
        [
          [5.6, 10],
          [0.6, 10],
          [0.3, 5.9],
          [6.2, 5.9],
          [6.2, 0],
          [0, 0],
        ],
        2.8,
      ],
    ],
  },
  '7': {
    width: 6,
    lines: [
      [
        [
          [0, 10],
          [6, 10],
          [2, 0],
        ],
        0.4,
      ],
    ],
  },
  '8': {
    width: 6.4,
    lines: [
      [
        [
          [3, 5.3],
          [6, 5.3],
          [6, 10],
          [0.4, 10],
          [0.4, 5.3],
          [3.3, 5.3],
        ],
        2.3,
      ],
      [
        [
          [3, 5.3],
          [6.4, 5.3],
          [6.4, 0],
          [0, 0],
          [0, 5.3],
          [3.3, 5.3],
        ],
        2.6,
      ],
    ],
  },
  B: {
    width: 6,
    lines: [
      [
        [
          [0, 10],
          [0, 0],
        ],
        0,
      ],
      [
        [
          [0, 10],
          [5.7, 10],
          [5.7, 5.3],
          [0, 5.3],
        ],
        2.3,
      ],
      [
        [
          [0, 5.3],
          [6.2, 5.3],
          [6.2, 0],
          [0, 0],
        ],
        2.6,
      ],
    ],
  },
  D: {
    width: 6.6,
    lines: [
      [
        [
          [0, 10],
          [0, 0],
        ],
        0,
      ],
      [
        [
          [0, 10],
          [6.6, 10],
          [6.6, 0],
          [0, 0],
        ],
        4,
      ],
    ],
  },
  E: {
    width: 5,
    lines: [
      [
        [
          [5, 10],
          [0, 10],
          [0, 0],
          [5, 0],
        ],
        0.2,
      ],
      [
        [
          [0, 5.1],
          [4.4, 5.1],
        ],
        0,
      ],
    ],
  },
  G: {
    width: 7,
    lines: [
      [
        [
          [6.8, 8.2],
          [6.4, 10],
          [0, 10],
          [0, 0],
          [7, 0],
          [7, 4.8],
          [4.2, 4.8],
        ],
        3.3,
      ],
    ],
  },
  L: {
    width: 5,
    lines: [
      [
        [
          [0, 10],
          [0, 0],
          [5, 0],
        ],
        0.2,
      ],
    ],
  },
  M: {
    width: 8,
    lines: [
      [
        [
          [0, 0],
          [0, 10],
          [4, 4],
          [8, 10],
          [8, 0],
        ],
        0.2,
      ],
    ],
  },
  N: {
    width: 7,
    lines: [
      [
        [
          [0, 0],
          [0, 10],
          [7, 0],
          [7, 10],
        ],
        0.2,
      ],
    ],
  },
  O: {
    width: 8,
    lines: [
      [
        [
          [4, 10],
          [8, 10],
          [8, 0],
          [0, 0],
          [0, 10],
          [4.1, 10],
        ],
        4,
      ],
    ],
  },
  S: {
    width: 6,
    lines: [
      [
        [
          [5.8, 8.6],
          [5.8, 10],
          [0, 10],
          [0, 5.2],
          [6.2, 5.2],
          [6.2, 0],
          [0, 0],
          [0, 1.6],
        ],
        2.4,
      ],
    ],
  },
  T: {
    width: 6.6,
    lines: [
      [
        [
          [0, 10],
          [6.6, 10],
        ],
        0,
      ],
      [
        [
          [3.3, 10],
          [3.3, 0],
        ],
        0,
      ],
    ],
  },
  U: {
    width: 6.8,
    lines: [
      [
        [
          [0, 10],
          [0, 0],
          [6.8, 0],
          [6.8, 10],
        ],
        3.3,
      ],
    ],
  },
  V: {
    width: 7.4,
    lines: [
      [
        [
          [0, 10],
          [3.7, 0],
          [7.4, 10],
        ],
        0.2,
      ],
    ],
  },
  X: {
    width: 7,
    lines: [
      [
        [
          [0, 10],
          [7, 0],
        ],
        0,
      ],
      [
        [
          [7, 10],
          [0, 0],
        ],
        0,
      ],
    ],
  },
  K: {
    width: 6.4,
    lines: [
      [
        [
          [0, 0],
          [0, 10],
        ],
        0,
      ],
      [
        [
          [6, 10],
          [0.6, 4.6],
        ],
        0,
      ],
      [
        [
          [2.4, 6],
          [6.4, 0],
        ],
        0,
      ],
    ],
  },
  R: {
    width: 6.4,
    lines: [
      [
        [
          [0, 0],
          [0, 10],
        ],
        0,
      ],
      [
        [
          [0, 10],
          [6, 10],
          [6, 4.4],
          [0, 4.4],
        ],
        2.7,
      ],
      [
        [
          [3.4, 4.4],
          [6.4, 0],
        ],
        0,
      ],
    ],
  },
  J: {
    width: 5,
    lines: [
      [
        [
          [5, 10],
          [5, 0],
          [0, 0],
          [0, 2.4],
        ],
        2.5,
      ],
    ],
  },
  I: {
    width: 0,
    lines: [
      [
        [
          [0, 0],
          [0, 10],
        ],
        0,
      ],
    ],
  },
  o: {
    width: 6,
    lines: [
      [
        [
          [3, 6.4],
          [6, 6.4],
          [6, 0],
          [0, 0],
          [0, 6.4],
          [3.1, 6.4],
        ],
        3,
      ],
    ],
  },
  r: {
    width: 3.4,
    lines: [
      [
        [
          [0, 6.6],
          [0, 0],
        ],
        0,
      ],
      [
        [
          [0, 3],
          [0, 6.5],
          [3.6, 6.5],
        ],
        2.8,
      ],
    ],
  },
  v: {
    width: 5.6,
    lines: [
      [
        [
          [0, 6.5],
          [2.8, 0],
          [5.6, 6.5],
        ],
        0.2,
      ],
    ],
  },
  '+': {
    width: 6,
    lines: [
      [
        [
          [0, 5],
          [6, 5],
        ],
        0,
      ],
      [
        [
          [3, 2],
          [3, 8],
        ],
        0,
      ],
    ],
  },
  '-': {
    width: 3.4,
    lines: [
      [
        [
          [0, 4.6],
          [3.4, 4.6],
        ],
        0,
      ],
    ],
  },
  '!': {
    width: 0,
    lines: [
      [
        [
          [0, 10],
          [0, 5],
        ],
        0,
      ],
    ],
    dots: [[0, 0]],
  },
  '%': {
    width: 8,
    lines: [
      [
        [
          [7, 10],
          [1, 0],
        ],
        0,
      ],
    ],
  },
};

/** Lengthens a line at both ends, so that a stem is as high as the letters with a bar. */
function reaching(points: Point[], by: number): Point[] {
  const beyond = (end: Point, before: Point): Point => {
    const length = Math.hypot(end[0] - before[0], end[1] - before[1]);
    return [end[0] + ((end[0] - before[0]) * by) / length, end[1] + ((end[1] - before[1]) * by) / length];
  };
  const [first, second, last, previous] = [points[0], points[1], points.at(-1), points.at(-2)] as [
    Point,
    Point,
    Point,
    Point,
  ];
  return [beyond(first, second), ...points.slice(1, -1), beyond(last, previous)];
}

/** Letters as outlines from their lower left corner. `weight`: line width at a height of 10. */
export function lettering(words: string, x: number, y: number, height: number, weight = 2.5): Outline {
  const scale = height / 10;
  let left = x + (weight * scale) / 2;
  return [...words].flatMap((sign) => {
    const letter = letters[sign];
    if (!letter) return [];
    const inner = 1 - weight / 10;
    const lines = letter.lines.map(([points, bend]) =>
      band(
        reaching(
          points.map(([u, v]): Point => [u * inner, v * inner]),
          weight / 2,
        ),
        weight,
        bend,
      ),
    );
    const dots = (letter.dots ?? []).map(([u, v]) => disc(u, v, weight * 0.55));
    const rings = sign === '%' ? [arc(1.2, 6.8, 1.5, 1.2, 0, 360), arc(5.6, 1.4, 1.5, 1.2, 0, 360)] : [];
    const outline = moved([...lines, ...dots, ...rings].flat(), left, y + (weight * scale) / 2, scale);
    left += (letter.width * inner + weight * 1.6) * scale;
    return outline;
  });
}
