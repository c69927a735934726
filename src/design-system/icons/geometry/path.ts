import { arcCurves, type Curve, cross, distance, isStraight, minus, type Point, straight } from './curves';

export interface Contour {
  curves: Curve[];
  closed: boolean;
}

interface Command {
  letter: string;
  numbers: number[];
  /** Where it begins. */
  at: Point;
  /** What its numbers count from: the grid's corner or, after a small letter, `at`. */
  origin: Point;
}

/** How many numbers each command takes; more of them repeat it. */
const lengths: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, A: 7, Z: 0 };

/** Reads SVG path text: M L H V C S A Z, in capitals (places) or small letters (steps). */
export function parsePath(text: string): Contour[] {
  const contours: Contour[] = [];
  let at: Point = [0, 0];
  let start = at;
  for (const [, given = '', rest = ''] of text.matchAll(/([a-z])([^a-z]*)/gi)) {
    const letter = given.toUpperCase();
    const size = lengths[letter];
    if (size === undefined) throw new Error(`Unknown path command ${given} in ${text}`);
    const all = (rest.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    for (let i = 0; i < Math.max(1, all.length); i += size || 1) {
      const numbers = all.slice(i, i + size);
      if (numbers.length < size) throw new Error(`Numbers missing after ${given} in ${text}`);
      const command: Command = { letter, numbers, at, origin: given === letter ? [0, 0] : at };
      const contour = contours.at(-1);
      if (letter === 'M' && i === 0) {
        start = at = pointOf(command);
        contours.push({ curves: [], closed: false });
      } else if (contour && letter === 'Z') {
        contour.closed = true;
        if (distance(at, start) > 0.005) contour.curves.push(straight(at, start));
        at = start;
      } else if (contour) {
        const curves = curvesOf(command, contour.curves.at(-1));
        contour.curves.push(...curves);
        at = curves.at(-1)?.[3] ?? at;
      }
    }
  }
  return contours;
}

/** The place that two of the command's numbers give, of which the first has this index. */
const pointOf = ({ numbers, origin: [x, y] }: Command, index = 0): Point => [
  x + (numbers[index] ?? 0),
  y + (numbers[index + 1] ?? 0),
];

function curvesOf(command: Command, last?: Curve): Curve[] {
  const { letter, numbers, at, origin } = command;
  const [first = 0] = numbers;
  switch (letter) {
    case 'H':
      return [straight(at, [origin[0] + first, at[1]])];
    case 'V':
      return [straight(at, [at[0], origin[1] + first])];
    case 'C':
      return [[at, pointOf(command), pointOf(command, 2), pointOf(command, 4)]];
    case 'S': {
      const mirrored: Point = last ? [2 * at[0] - last[2][0], 2 * at[1] - last[2][1]] : at;
      return [[at, mirrored, pointOf(command), pointOf(command, 2)]];
    }
    case 'A':
      return arcTo(at, pointOf(command, 5), numbers);
    default:
      return [straight(at, pointOf(command))];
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
