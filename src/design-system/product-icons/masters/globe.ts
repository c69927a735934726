import type { Outline } from '../draw/outlines';

const land: [number, number][][] = [
  [
    [-0.86, 0.34],
    [-0.62, 0.68],
    [-0.3, 0.86],
    [0.02, 0.8],
    [-0.1, 0.56],
    [-0.3, 0.5],
    [-0.26, 0.28],
    [-0.5, 0.12],
    [-0.6, -0.06],
    [-0.84, 0.04],
  ],
  [
    [-0.42, -0.12],
    [-0.1, -0.14],
    [0.1, -0.34],
    [-0.04, -0.58],
    [-0.16, -0.88],
    [-0.34, -0.74],
    [-0.4, -0.46],
    [-0.54, -0.3],
  ],
  [
    [0.22, 0.74],
    [0.5, 0.78],
    [0.78, 0.52],
    [0.94, 0.18],
    [0.9, -0.2],
    [0.7, -0.5],
    [0.5, -0.44],
    [0.46, -0.14],
    [0.2, -0.06],
    [0.14, 0.2],
    [0.34, 0.36],
  ],
];

/** Continents of a globe seen face-on, with soft coasts. */
export const continents = (x: number, y: number, radius: number): Outline =>
  land.map((coast) => {
    const middle = (i: number): [number, number] => {
      const [a, b] = [coast[i % coast.length], coast[(i + 1) % coast.length]] as [
        [number, number],
        [number, number],
      ];
      return [x + ((a[0] + b[0]) / 2) * radius, y + ((a[1] + b[1]) / 2) * radius];
    };
    return {
      from: middle(coast.length - 1),
      steps: coast.map(([u, v], i) => {
        const [start, end, bend] = [
          middle(i + coast.length - 1),
          middle(i),
          [x + u * radius, y + v * radius],
        ] as const;
        const pull = (to: readonly [number, number]) =>
          [
            to[0] + ((bend[0] as number) - to[0]) * 0.66,
            to[1] + ((bend[1] as number) - to[1]) * 0.66,
          ] as const;
        return [pull(start), pull(end), end] as const;
      }),
    };
  });
