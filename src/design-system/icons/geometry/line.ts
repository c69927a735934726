import {
  add,
  arcCurves,
  type Curve,
  cross,
  crossings,
  direction,
  distance,
  divide,
  minus,
  type Point,
  pointAt,
  reversed,
  straight,
} from './curves';
import { parsePath, printPath } from './path';

/**
 * The outline of a band along a centre line (path text). Bends are round outside and sharp inside, free
 * ends are half circles or flat.
 */
export function line(centre: string, width = 2, ends: 'round' | 'flat' = 'round'): string {
  const outlines = parsePath(centre).flatMap(({ curves, closed }) => {
    const there = curves.filter(
      (curve) => distance(curve[0], curve[3]) > 1e-3 || distance(curve[0], curve[1]) > 1e-3,
    );
    const back = there.map(reversed).reverse();
    const [left, right] = [there, back].map((way) => side(way, width / 2, closed)) as [Curve[], Curve[]];
    if (closed) return [left, right];
    return [[...left, ...cap(there, width / 2, ends), ...right, ...cap(back, width / 2, ends)]];
  });
  return printPath(outlines);
}

const normal = ([x, y]: Point): Point => [y, -x];
const endDirection = (curve: Curve): Point => {
  const [x, y] = direction(reversed(curve));
  return [-x, -y];
};

function cap(way: Curve[], reach: number, ends: 'round' | 'flat'): Curve[] {
  const last = way.at(-1);
  if (!last) return [];
  const out = normal(endDirection(last));
  if (ends === 'flat') return [straight(add(last[3], out, reach), add(last[3], out, -reach))];
  return arcCurves(last[3], reach, Math.atan2(out[1], out[0]), Math.PI);
}

/** The way's left-hand edge. */
function side(way: Curve[], reach: number, closed: boolean): Curve[] {
  const edge: Curve[] = [];
  for (const [i, curve] of way.entries()) {
    const part = shifted(curve, reach);
    const before = way[i - 1];
    if (before) join(edge, part, before, curve, reach);
    edge.push(...part);
  }
  const [first, last] = [way[0], way.at(-1)];
  if (closed && first && last) {
    const start = edge.splice(0, 1);
    join(edge, start, last, first, reach);
    edge.push(...start);
  }
  return edge;
}

function join(edge: Curve[], part: Curve[], before: Curve, after: Curve, reach: number) {
  const [last, first] = [edge.at(-1), part[0]];
  if (!last || !first || distance(last[3], first[0]) < 0.01) return;
  const corner = after[0];
  const [a, b] = [endDirection(before), direction(after)];
  const turn = Math.atan2(cross(a, b), a[0] * b[0] + a[1] * b[1]);
  if (turn > 0) {
    const out = normal(a);
    edge.push(...arcCurves(corner, reach, Math.atan2(out[1], out[0]), turn));
    return;
  }
  const meeting = crossings(last, first)[0];
  if (meeting) {
    edge[edge.length - 1] = divide(last, meeting[0])[0];
    part[0] = divide(first, meeting[1])[1];
  } else {
    edge.push(straight(last[3], corner), straight(corner, first[0]));
  }
}

/** The curve moved to its left by `reach`, in as many pieces as it takes to stay close to that distance. */
function shifted(curve: Curve, reach: number, depth = 0): Curve[] {
  const [a, b, c, d] = curve;
  const [from, to] = [direction(curve), endDirection(curve)];
  const start = add(a, normal(from), reach);
  const end = add(d, normal(to), reach);
  const result: Curve = [
    start,
    add(start, minus(b, a), Math.max(0, 1 + reach * bend(a, b, c))),
    add(end, minus(c, d), Math.max(0, 1 - reach * bend(d, c, b))),
    end,
  ];
  const [, rest] = divide(curve, 0.5);
  const middle = add(rest[0], normal(direction(rest)), reach);
  if (depth > 3 || distance(pointAt(result, 0.5), middle) < 0.03) return [result];
  return divide(curve, 0.5).flatMap((half) => shifted(half, reach, depth + 1));
}

/** Curvature at the first point, positive where the curve turns clockwise. */
function bend(a: Point, b: Point, c: Point) {
  const handle = minus(b, a);
  return ((2 / 3) * cross(handle, minus(c, b))) / Math.max(Math.hypot(...handle) ** 3, 1e-6);
}
