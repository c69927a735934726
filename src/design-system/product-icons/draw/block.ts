import { type Contour, mapOutline, type Outline, type Point, reversed, type Step } from './outlines';

/** A colour that runs from one place of the canvas to another; stops are offset, colour and opacity. */
export type Gradient = { from: Point; to: Point; stops: [number, string, number][] };

/** One filled shape on the canvas, 240 units square, its second number downwards. */
export type Shape = { outline: Outline; fill: string | Gradient; opacity?: number };

/** What a picture is drawn of, from back to front and nested as it comes. */
export type Marks = Shape | Marks[];

const between = (a: Point, b: Point, t: number): Point => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
];

/** How far one place lies from another across `way`. */
const across = (way: Point, from: Point, to: Point) =>
  (to[0] - from[0]) * way[1] - (to[1] - from[1]) * way[0];

/** Where a·t² + 2b·t + c passes through 0, in ascending order. */
function solveQuadratic(a: number, b: number, c: number): number[] {
  const square = b * b - a * c;
  if (square <= 0) return [];
  if (Math.abs(a) < 1e-6) return [-c / (2 * b)];
  const root = Math.sqrt(square);
  return [(-b - root) / a, (-b + root) / a].sort((one, other) => one - other);
}

/** Cuts a curve where it runs along `way`, so that each piece lies wholly on one side of the solid. */
function cutAlong(start: Point, step: Step, way: Point): Step[] {
  if (step.length === 1) return [step];
  const [one, two, end] = step;
  // How fast the curve moves across `way`: it runs along it where that is 0.
  const [atStart, midway, atEnd] = [across(way, start, one), across(way, one, two), across(way, two, end)];
  const cuts = solveQuadratic(atStart - 2 * midway + atEnd, midway - atStart, atStart);
  const first = cuts.find((t) => t > 0.001 && t < 0.999);
  if (first === undefined) return [step];
  const [s1, s2, s3] = [between(start, one, first), between(one, two, first), between(two, end, first)];
  const [m1, m2] = [between(s1, s2, first), between(s2, s3, first)];
  const middle = between(m1, m2, first);
  return [[s1, m1, middle], ...cutAlong(middle, [m2, s3, end], way)];
}

/** What shows of an outline's thickness when it is drawn out along `way`. */
function thickness(outline: Outline, way: Point): Outline {
  return outline.flatMap(({ from, steps }) => {
    const runs: Contour[] = [];
    let at = from;
    let open = false;
    for (const whole of steps)
      for (const step of cutAlong(at, whole, way)) {
        const end = step.at(-1) as Point;
        const shows = across(way, at, end) > 0.01;
        if (shows && !open) runs.push({ from: at, steps: [] });
        if (shows) runs.at(-1)?.steps.push(step);
        open = shows;
        at = end;
      }
    return runs.map((run) => {
      // A little under the face, or a hairline shows between the two.
      const under = 0.4 / Math.hypot(...way);
      const near = ([x, y]: Point): Point => [x - way[0] * under, y - way[1] * under];
      const far = ([x, y]: Point): Point => [x + way[0], y + way[1]];
      const back = reversed(run);
      return {
        from: near(run.from),
        steps: [
          ...run.steps.map((step) => step.map(near) as unknown as Step),
          [far(back.from)],
          ...back.steps.map((step) => step.map(far) as unknown as Step),
        ],
      };
    });
  });
}

const slope = { x: Math.cos(Math.PI / 6), y: Math.sin(Math.PI / 6) };

/**
 * An isometric block whose near lower corner stands at a place of the canvas. Its front faces right and is lit,
 * its side faces left and lies in shade. On all three planes an outline's first number runs to the right as seen
 * and its second up (on the top plane: away); the side plane therefore runs from minus its width to 0.
 */
export function block(x: number, y: number) {
  const at = (right: number, back: number, up: number): Point => [
    x + (right - back) * slope.x,
    y - (right + back) * slope.y - up,
  ];
  const planes = {
    front:
      (distance: number) =>
      ([u, v]: Point) =>
        at(u, distance, v),
    side:
      (distance: number) =>
      ([u, v]: Point) =>
        at(distance, -u, v),
    top:
      (distance: number) =>
      ([u, v]: Point) =>
        at(u, v, distance),
  };
  const inwards = {
    front: [-slope.x, -slope.y],
    side: [slope.x, -slope.y],
    top: [0, 1],
  } as const;
  const flat =
    (plane: keyof typeof planes) =>
    (outline: Outline, fill: Shape['fill'], distance = 0, opacity = 1) =>
      ({ outline: mapOutline(outline, planes[plane](distance)), fill, opacity }) satisfies Shape;
  const solid =
    (plane: keyof typeof planes) =>
    (outline: Outline, [face, edge]: readonly [string, string], depth: number, distance = 0) => {
      const placed = mapOutline(outline, planes[plane](distance));
      const [wayX, wayY] = inwards[plane];
      return [
        { outline: thickness(placed, [wayX * depth, wayY * depth]), fill: edge },
        { outline: placed, fill: face },
      ] satisfies Marks;
    };
  return {
    at,
    /** Flat shapes. `distance`: front and side count it into the block, the top from the ground up. */
    front: flat('front'),
    side: flat('side'),
    top: flat('top'),
    /** The same shapes with a thickness that reaches into the block, as face and edge colour. */
    frontSolid: solid('front'),
    sideSolid: solid('side'),
    topSolid: solid('top'),
  };
}

/** Shapes seen face-on, for what is round from every side; a place of the canvas is their origin. */
export const faceOn =
  (x: number, y: number) =>
  (outline: Outline, fill: Shape['fill'], opacity = 1) =>
    ({ outline: mapOutline(outline, ([u, v]) => [x + u, y - v]), fill, opacity }) satisfies Shape;

export type Block = ReturnType<typeof block>;

/** The block of the given measures whose middle is the canvas's, or the given place. */
export const centred = (width: number, height: number, depth: number, x = 120, y = 120) =>
  block(x - ((width - depth) * slope.x) / 2, y + (height + (width + depth) * slope.y) / 2);

/** Moves marks on the canvas and scales them round its middle, so that a picture sits right as a whole. */
export function shifted(marks: Marks, x: number, y: number, scale = 1): Marks {
  if (Array.isArray(marks)) return marks.map((mark) => shifted(mark, x, y, scale));
  const place = ([left, top]: Point): Point => [
    120 + x + (left - 120) * scale,
    120 + y + (top - 120) * scale,
  ];
  const { fill } = marks;
  return {
    ...marks,
    outline: mapOutline(marks.outline, place),
    fill: typeof fill === 'string' ? fill : { ...fill, from: place(fill.from), to: place(fill.to) },
  };
}
