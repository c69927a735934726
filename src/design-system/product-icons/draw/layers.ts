import type { Marks, Shape } from './block';
import type { Contour, Point } from './outlines';

const tenths = (value: number) => Math.round(value * 10);
const numbers = (values: number[]) =>
  values
    .map((value) => String(value / 10).replace(/^(-?)0\./, '$1.'))
    .join(' ')
    .replaceAll(' -', '-');

/** Steps are written from where the last one ended, which halves a drawing's length. */
function contourPath({ from, steps }: Contour) {
  let at = from.map(tenths) as [number, number];
  const parts = steps.map((step) => {
    const [x, y] = at;
    const ends = step.map((point: Point) => [tenths(point[0]), tenths(point[1])] as [number, number]);
    at = ends.at(-1) ?? at;
    const way = ends.flatMap(([left, top]) => [left - x, top - y]);
    return way.some(Boolean) ? (step.length === 3 ? 'c' : 'l') + numbers(way) : '';
  });
  return `M${numbers(from.map(tenths))}${parts.join('')}z`;
}

export type Layer = { path: string; fill: Shape['fill']; opacity?: number };

/** A picture's shapes as path texts, from back to front. */
export const layers = (marks: Marks): Layer[] =>
  Array.isArray(marks)
    ? marks.flatMap(layers)
    : marks.outline.length
      ? [{ path: marks.outline.map(contourPath).join(''), fill: marks.fill, opacity: marks.opacity }]
      : [];
