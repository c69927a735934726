import { arcCurves, type Curve, cross, distance, isStraight, minus, type Point, straight } from './curves';

export interface Contour {
  curves: Curve[];
  closed: boolean;
}

const lengths: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, A: 7, Z: 0 };

/** Reads SVG path text: M L H V C S A Z, in capitals (places) or small letters (steps). */
export function parsePath(text: string): Contour[] {
  const contours: Contour[] = [];
  let at: Point = [0, 0];
  let start = at;
  for (const [, letter = '', rest = ''] of text.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toUpperCase();
    const size = lengths[command];
    if (size === undefined) throw new Error(`Unknown path command ${letter} in ${text}`);
    const numbers = (rest.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    for (let i = 0; i < Math.max(1, numbers.length); i += size || 1) {
      const n = numbers.slice(i, i + size);
      if (n.length < size) throw new Error(`Numbers missing after ${letter} in ${text}`);
      const from: Point = letter === command ? [0, 0] : at;
      const point = (k: number): Point => [from[0] + (n[k] ?? 0), from[1] + (n[k + 1] ?? 0)];
      const contour = contours.at(-1);
      if (command === 'M' && i === 0) {
        start = at = point(0);
        contours.push({ curves: [], closed: false });
      } else if (contour) {
        const curves = next(command, at, n, point, from, contour.curves.at(-1));
        if (command === 'Z') {
          contour.closed = true;
          if (distance(at, start) > 0.005) contour.curves.push(straight(at, start));
          at = start;
        } else {
          contour.curves.push(...curves);
          at = curves.at(-1)?.[3] ?? at;
        }
      }
    }
  }
  return contours;
}

function next(
  command: string,
  at: Point,
  n: number[],
  point: (k: number) => Point,
  from: Point,
  last?: Curve,
): Curve[] {
  switch (command) {
    case 'H':
      return [straight(at, [from[0] + (n[0] ?? 0), at[1]])];
    case 'V':
      return [straight(at, [at[0], from[1] + (n[0] ?? 0)])];
    case 'C':
      return [[at, point(0), point(2), point(4)]];
    case 'S':
      return [[at, last ? [2 * at[0] - last[2][0], 2 * at[1] - last[2][1]] : at, point(0), point(2)]];
    case 'A':
      return arcTo(at, point(5), n);
    case 'Z':
      return [];
    default:
      return [straight(at, point(0))];
  }
}

function arcTo(from: Point, to: Point, [rx = 1, ry = 1, , large, sweep]: number[]): Curve[] {
  const squash = ry / rx;
  const flat = ([x, y]: Point): Point => [x, y / squash];
  const [a, b] = [flat(from), flat(to)];
  const half = distance(a, b) / 2;
  const radius = Math.max(rx, half);
  const lift = (Math.sqrt(radius * radius - half * half) / (2 * half)) * (large === sweep ? -1 : 1);
  const [dx, dy] = minus(b, a);
  const centre: Point = [(a[0] + b[0]) / 2 - dy * lift, (a[1] + b[1]) / 2 + dx * lift];
  const [begin, end] = [a, b].map((p) => Math.atan2(p[1] - centre[1], p[0] - centre[0])) as [number, number];
  const full = 2 * Math.PI;
  const turn = sweep ? (end - begin + full) % full : -((begin - end + full) % full);
  return arcCurves(centre, radius, begin, turn).map(
    (curve) => curve.map(([x, y]): Point => [x, y * squash]) as unknown as Curve,
  );
}

const number = (value: number) => String(Math.round(value * 100) / 100 || 0);
const pair = ([x, y]: Point) => `${number(x)} ${number(y)}`;

/** Writes path text with places only. */
export function printPath(contours: readonly (readonly Curve[])[], closed = true): string {
  return contours
    .filter((curves) => curves[0])
    .map((curves) => {
      const steps = curves.map((curve) => {
        const [a, b, c, d] = curve;
        if (pair(a) === pair(d) && distance(a, b) < 0.1) return '';
        if (!isStraight(curve)) return `C${pair(b)} ${pair(c)} ${pair(d)}`;
        if (number(a[1]) === number(d[1])) return `H${number(d[0])}`;
        return number(a[0]) === number(d[0]) ? `V${number(d[1])}` : `L${pair(d)}`;
      });
      return `M${pair(curves[0]?.[0] ?? [0, 0])}${steps.join('')}${closed ? 'Z' : ''}`;
    })
    .join('');
}

/** Twice the area inside, positive when the outline runs clockwise. */
export const area = (curves: readonly Curve[]) =>
  curves.reduce((sum, [a, b, c, d]) => sum + cross(a, b) + cross(b, c) + cross(c, d), 0);
