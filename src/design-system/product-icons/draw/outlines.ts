/** A place on a plane: to the right and up, in units of the 240 canvas. */
export type Point = readonly [number, number];
/** One point is a straight line to it, three are a curve. */
export type Step = readonly [Point] | readonly [Point, Point, Point];
export type Contour = { from: Point; steps: Step[] };
/** Contours run anticlockwise; a hole is a contour that runs the other way. */
export type Outline = Contour[];

const along = (from: Point, to: Point, distance: number): Point => {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  return [
    from[0] + ((to[0] - from[0]) * distance) / length,
    from[1] + ((to[1] - from[1]) * distance) / length,
  ];
};

type Corner = { at: Point; turning: number; reach: number };

const area = (points: readonly Point[]) =>
  points.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length] as Point;
    return sum + x * nextY - nextX * y;
  }, 0);

const pairs = (numbers: number[]) =>
  numbers.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, numbers[i + 1] ?? 0]]));

/** Corners as x and y in turn. They may have a radius each, which shrinks where two share a short edge. */
export const polygon = (corners: number[], radius: number | number[] = 0) => rounded(pairs(corners), radius);

function rounded(points: Point[], radius: number | number[]): Outline {
  const corners = points.map((at, i) => {
    const before = points.at(i - 1) ?? at;
    const after = points[(i + 1) % points.length] ?? at;
    const [inX, inY] = along([0, 0], [at[0] - before[0], at[1] - before[1]], 1);
    const [outX, outY] = along([0, 0], [after[0] - at[0], after[1] - at[1]], 1);
    const turning = Math.acos(Math.max(-1, Math.min(1, inX * outX + inY * outY)));
    const own = typeof radius === 'number' ? radius : (radius[i] ?? 0);
    return { at, turning, reach: own * Math.tan(Math.min(turning, 3) / 2) };
  });
  if (area(points) < 0) corners.reverse();
  const steps = corners.flatMap(({ at, turning, reach }, i): Step[] => {
    const [before, after] = [corners.at(i - 1), corners[(i + 1) % corners.length]] as [Corner, Corner];
    const room = [before, after].map(
      (end) => (Math.hypot(end.at[0] - at[0], end.at[1] - at[1]) * reach) / (reach + end.reach || 1),
    );
    const fits = Math.min(reach, ...room);
    // Nobody sees so small a curve.
    if (fits < 0.05) return [[at]];
    const handle = fits - ((4 / 3) * Math.tan(turning / 4) * fits) / Math.tan(turning / 2);
    const [one, two] = [before.at, after.at];
    return [[along(at, one, fits)], [along(at, one, handle), along(at, two, handle), along(at, two, fits)]];
  });
  return [{ from: steps.at(-1)?.at(-1) as Point, steps }];
}

/** From the lower left corner; radii, when each corner has its own, run anticlockwise from there. */
export const rect = (x: number, y: number, width: number, height: number, radius: number | number[] = 0) =>
  polygon([x, y, x + width, y, x + width, y + height, x, y + height], radius);

export const disc = (x: number, y: number, radius: number) =>
  rect(x - radius, y - radius, 2 * radius, 2 * radius, radius);

export const reversed = ({ from, steps }: Contour): Contour => {
  const ends = [from, ...steps.map((step) => step.at(-1) as Point)];
  return {
    from: ends.at(-1) as Point,
    steps: steps
      .map((step, i): Step => (step.length === 3 ? [step[1], step[0], ends[i] as Point] : [ends[i] as Point]))
      .reverse(),
  };
};

/** Cuts the outline out of what it is drawn together with. */
export const hole = (outline: Outline): Outline => outline.map(reversed);

export const ring = (x: number, y: number, radius: number, width: number): Outline => [
  ...disc(x, y, radius + width / 2),
  ...hole(disc(x, y, radius - width / 2)),
];

const turn = (x: number, y: number, radius: number, degrees: number): Point => [
  x + radius * Math.cos((degrees * Math.PI) / 180),
  y + radius * Math.sin((degrees * Math.PI) / 180),
];

function sweep(x: number, y: number, radius: number, from: number, to: number): Step[] {
  const pieces = Math.max(1, Math.ceil(Math.abs(to - from) / 91));
  const piece = (to - from) / pieces;
  const handle = (4 / 3) * Math.tan((piece * Math.PI) / 720) * radius;
  return Array.from({ length: pieces }, (_, i): Step => {
    const [start, end] = [from + i * piece, from + (i + 1) * piece];
    const [a, b] = [turn(x, y, radius, start), turn(x, y, radius, end)];
    const [out, back] = [turn(0, 0, handle, start + 90), turn(0, 0, handle, end - 90)];
    return [[a[0] + out[0], a[1] + out[1]], [b[0] + back[0], b[1] + back[1]], b];
  });
}

/** A bent band with round ends; degrees run anticlockwise from the right. */
export function arc(x: number, y: number, radius: number, width: number, from: number, to: number): Outline {
  const half = width / 2;
  const [endX, endY] = turn(x, y, radius, to);
  const [startX, startY] = turn(x, y, radius, from);
  return [
    {
      from: turn(x, y, radius + half, from),
      steps: [
        ...sweep(x, y, radius + half, from, to),
        ...sweep(endX, endY, half, to, to + 180),
        ...sweep(x, y, radius - half, to, from),
        ...sweep(startX, startY, half, from + 180, from + 360),
      ],
    },
  ];
}

/** A slice of a disc; degrees run anticlockwise from the right. */
export const sector = (x: number, y: number, radius: number, from: number, to: number): Outline => [
  { from: [x, y], steps: [[turn(x, y, radius, from)], ...sweep(x, y, radius, from, to), [[x, y]]] },
];

/** A line along x and y in turn, bent at its corners, its ends round unless `flat`. */
export function band(line: number[], width: number, bend = 0, ends: 'round' | 'flat' = 'round'): Outline {
  const half = width / 2;
  const points = pairs(line);
  const sides = [half, -half].map((shift) =>
    points.map((at, i) => {
      const before = points[i - 1] ?? at;
      const after = points[i + 1] ?? at;
      const [inX, inY] = along([0, 0], [at[0] - before[0], at[1] - before[1]], 1);
      const [outX, outY] = along([0, 0], [after[0] - at[0], after[1] - at[1]], 1);
      const normal: Point = [-(inY + outY), inX + outX];
      const isEnd = i === 0 || i === points.length - 1;
      const reach = isEnd ? 1 : 1 + inX * outX + inY * outY;
      const left = inX * outY - inY * outX > 0;
      const inner = bend && Math.max(0, bend + (left ? -shift : shift));
      return {
        at: [at[0] + (normal[0] * shift) / reach, at[1] + (normal[1] * shift) / reach] as Point,
        radius: isEnd ? (ends === 'round' ? half : 0) : inner,
      };
    }),
  );
  const round = [...(sides[0] ?? []), ...(sides[1] ?? []).reverse()];
  return rounded(
    round.map(({ at }) => at),
    round.map(({ radius }) => radius),
  );
}

export const mapOutline = (outline: Outline, place: (point: Point) => Point): Outline =>
  outline.map(({ from, steps }) => ({
    from: place(from),
    steps: steps.map((step) => step.map(place) as unknown as Step),
  }));

export const moved = (outline: Outline, x: number, y: number, scale = 1) =>
  mapOutline(outline, ([u, v]) => [x + u * scale, y + v * scale]);
