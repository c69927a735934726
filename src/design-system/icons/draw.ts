import { add, arcCurves, type Curve, type Point, reversed, straight } from './geometry/curves';
import { line } from './geometry/line';
import { area, parsePath, printPath } from './geometry/path';

export { cut } from './geometry/cut';
export { line };

/** A drawing on the 32 grid: path text in the icon's colour, or layers from back to front, some with their own. */
export type Drawing = string | readonly (string | readonly [path: string, colour: string])[];

const radians = (degrees: number) => (degrees / 180) * Math.PI;
/** Every shape runs clockwise, so that overlapping ones join and holes stay open. */
const clockwise = (curves: Curve[]) => (area(curves) < 0 ? curves.map(reversed).reverse() : curves);
const circle = (x: number, y: number, radius: number) => arcCurves([x, y], radius, -Math.PI / 2, 2 * Math.PI);

/** A closed path, filled. */
export const solid = (path: string) => printPath(parsePath(path).map(({ curves }) => clockwise(curves)));

/** A closed path, filled and grown all round, its corners rounded by as much. */
export const grow = (path: string, by = 1) =>
  printPath(
    parsePath(line(solid(path), 2 * by))
      .map(({ curves }) => curves)
      .filter((curves) => area(curves) > 0),
  );

export const disc = (x: number, y: number, radius: number) => printPath([circle(x, y, radius)]);

/** A ring by its outer radius. */
export const ring = (x: number, y: number, radius: number, width = 2) =>
  printPath([
    circle(x, y, radius),
    circle(x, y, radius - width)
      .map(reversed)
      .reverse(),
  ]);

/** A place (path text) by its bearing from a middle point: 0 is up, 90 right. */
export const polar = (x: number, y: number, radius: number, bearing: number) =>
  add([x, y], [Math.sin(radians(bearing)), -Math.cos(radians(bearing))], radius)
    .map((value) => value.toFixed(3))
    .join(' ');

/** A centre line (for `line`) along a circle, clockwise from one bearing to the other. */
export function arc(x: number, y: number, radius: number, from: number, to: number) {
  const turn = (((to - from) % 360) + 360) % 360 || 360;
  const count = Math.ceil(turn / 120);
  const steps = Array.from(
    { length: count },
    (_, i) => `A${radius} ${radius} 0 0 1 ${polar(x, y, radius, from + (turn * (i + 1)) / count)}`,
  );
  return `M${polar(x, y, radius, from)}${steps.join('')}`;
}

/** A solid rectangle by its edges. */
export function box(left: number, top: number, right: number, bottom: number, radius = 0) {
  const corners: Point[] = [
    [right - radius, top + radius],
    [right - radius, bottom - radius],
    [left + radius, bottom - radius],
    [left + radius, top + radius],
  ];
  if (!radius) return printPath([corners.map((corner, i) => straight(corners.at(i - 1) ?? corner, corner))]);
  const turns = corners.flatMap((corner, i) => arcCurves(corner, radius, radians(90 * (i - 1)), Math.PI / 2));
  const sides = turns.flatMap((turn, i) => [straight(turns.at(i - 1)?.[3] ?? turn[0], turn[0]), turn]);
  return printPath([sides]);
}

/** A rectangle in line, by its outer edges. */
export const frame = (left: number, top: number, right: number, bottom: number, radius = 1, width = 2) =>
  box(left, top, right, bottom, radius) +
  printPath(
    parsePath(box(left + width, top + width, right - width, bottom - width, Math.max(0, radius - width))).map(
      ({ curves }) => curves.map(reversed).reverse(),
    ),
  );

function changed(path: string, change: (point: Point) => Point, mirrored = false) {
  return parsePath(path)
    .map(({ curves, closed }) => {
      const moved = curves.map((curve) => curve.map(change) as unknown as Curve);
      return printPath([mirrored ? moved.map(reversed).reverse() : moved], closed);
    })
    .join('');
}

// These take outlines and centre lines alike.
export const move = (path: string, dx: number, dy: number) => changed(path, ([x, y]) => [x + dx, y + dy]);
export const mirror = (path: string) => changed(path, ([x, y]) => [32 - x, y], true);
export const flip = (path: string, axis = 16) => changed(path, ([x, y]) => [x, 2 * axis - y], true);
export const scale = (path: string, factor: number, cx = 16, cy = 16) =>
  changed(path, ([x, y]) => [cx + factor * (x - cx), cy + factor * (y - cy)]);
export function turn(path: string, degrees: number, cx = 16, cy = 16) {
  const [sin, cos] = [Math.sin(radians(degrees)), Math.cos(radians(degrees))];
  return changed(path, ([x, y]) => [
    cx + cos * (x - cx) - sin * (y - cy),
    cy + sin * (x - cx) + cos * (y - cy),
  ]);
}
