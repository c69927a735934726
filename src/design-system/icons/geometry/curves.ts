/** Everything on the grid is a cubic curve; a straight line is one whose handles lie on its thirds. */
export type Point = readonly [x: number, y: number];
export type Curve = readonly [Point, Point, Point, Point];

export const add = (a: Point, b: Point, k = 1): Point => [a[0] + k * b[0], a[1] + k * b[1]];
export const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
export const cross = (a: Point, b: Point) => a[0] * b[1] - a[1] * b[0];
export const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);
const between = (a: Point, b: Point, t: number): Point => [
  a[0] + t * (b[0] - a[0]),
  a[1] + t * (b[1] - a[1]),
];

export const straight = (a: Point, b: Point): Curve => [a, between(a, b, 1 / 3), between(a, b, 2 / 3), b];
export const reversed = (c: Curve): Curve => [c[3], c[2], c[1], c[0]];

export function divide([a, b, c, d]: Curve, t: number): [Curve, Curve] {
  const [ab, bc, cd] = [between(a, b, t), between(b, c, t), between(c, d, t)];
  const [abc, bcd] = [between(ab, bc, t), between(bc, cd, t)];
  const middle = between(abc, bcd, t);
  return [
    [a, ab, abc, middle],
    [middle, bcd, cd, d],
  ];
}

export const pointAt = (curve: Curve, t: number): Point => divide(curve, t)[1][0];

export function isStraight([a, b, c, d]: Curve, tolerance = 0.004) {
  const chord = minus(d, a);
  const reach = tolerance * Math.max(Math.hypot(...chord), 0.01);
  return Math.abs(cross(minus(b, a), chord)) < reach && Math.abs(cross(minus(c, a), chord)) < reach;
}

/** Unit direction at the curve's start. */
export function direction([a, b, c, d]: Curve): Point {
  const [x, y] = [b, c, d].map((p) => minus(p, a)).find((v) => Math.hypot(...v) > 1e-4) ?? [1, 0];
  const length = Math.hypot(x, y);
  return [x / length, y / length];
}

/** An arc of a circle by its angles in radians, which grow clockwise from 3 o'clock. */
export function arcCurves([x, y]: Point, radius: number, from: number, turn: number): Curve[] {
  const count = Math.max(1, Math.ceil(Math.abs(turn) / (Math.PI / 2) - 1e-6));
  const step = turn / count;
  const handle = radius * (4 / 3) * Math.tan(step / 4);
  return Array.from({ length: count }, (_, i) => {
    const [a, b] = [from + i * step, from + (i + 1) * step];
    const start: Point = [x + radius * Math.cos(a), y + radius * Math.sin(a)];
    const end: Point = [x + radius * Math.cos(b), y + radius * Math.sin(b)];
    return [
      start,
      add(start, [-Math.sin(a), Math.cos(a)], handle),
      add(end, [-Math.sin(b), Math.cos(b)], -handle),
      end,
    ];
  });
}

const boxesMeet = (a: Curve, b: Curve) =>
  ([0, 1] as const).every((axis) => {
    const [p, q] = [a.map((point) => point[axis]), b.map((point) => point[axis])];
    return Math.min(...p) <= Math.max(...q) + 1e-6 && Math.min(...q) <= Math.max(...p) + 1e-6;
  });

/** Where two curves cross, as places along each; curves that run along each other don't cross. */
export function crossings(a: Curve, b: Curve): [number, number][] {
  const found: [number, number][] = [];
  const search = (p: Curve, p0: number, p1: number, q: Curve, q0: number, q1: number) => {
    if (!boxesMeet(p, q)) return;
    if (isStraight(p, 0.01) && isStraight(q, 0.01)) {
      const place = refine(a, (p0 + p1) / 2, b, (q0 + q1) / 2);
      if (place && !found.some(([t]) => Math.abs(t - place[0]) < 1e-3)) found.push(place);
      return;
    }
    const [pm, qm] = [(p0 + p1) / 2, (q0 + q1) / 2];
    const [[pa, pb], [qa, qb]] = [divide(p, 0.5), divide(q, 0.5)];
    search(pa, p0, pm, qa, q0, qm);
    search(pa, p0, pm, qb, qm, q1);
    search(pb, pm, p1, qa, q0, qm);
    search(pb, pm, p1, qb, qm, q1);
  };
  search(a, 0, 1, b, 0, 1);
  return found;
}

function slope([a, b, c, d]: Curve, t: number): Point {
  const s = 1 - t;
  const [u, v, w] = [minus(b, a), minus(c, b), minus(d, c)];
  return [0, 1].map((i) => 3 * (s * s * u[i as 0] + 2 * s * t * v[i as 0] + t * t * w[i as 0])) as [
    number,
    number,
  ];
}

function refine(a: Curve, t: number, b: Curve, u: number): [number, number] | undefined {
  for (let i = 0; i < 8; i++) {
    const gap = minus(pointAt(b, u), pointAt(a, t));
    const [da, db] = [slope(a, t), slope(b, u)];
    const spread = cross(da, db);
    if (Math.abs(spread) < 1e-3 * Math.hypot(...da) * Math.hypot(...db)) return undefined;
    t += cross(gap, db) / spread;
    u += cross(gap, da) / spread;
  }
  const inside = t > -1e-6 && t < 1 + 1e-6 && u > -1e-6 && u < 1 + 1e-6;
  return inside && distance(pointAt(a, t), pointAt(b, u)) < 1e-3 ? [t, u] : undefined;
}
