import type { Block, Marks, Shape } from '../draw/block';
import { type Point, polygon, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, cyan, deep, navy, pale } = palette;

const facet = (points: Point[], fill: string): Shape => ({
  outline: [{ from: points.at(-1) as Point, steps: points.map((point) => [point] as const) }],
  fill,
});

/** A house whose gable faces right, with an optional chimney on the slope that is seen. */
export function house(at: Block, { width = 92, depth = 92, height = 58, chimney = true } = {}): Marks {
  const rise = 0.98;
  const roof = (x: number) => height + x * rise;
  const [middle, eave, out, thick] = [width / 2, width * 0.08, width * 0.07, width * 0.09];
  const [x, y, size, top] = [width * 0.14, depth * 0.55, width * 0.18, roof(middle) + width * 0.2];
  const slope = [
    at.at(-eave, -out, roof(-eave) + thick),
    at.at(middle, -out, roof(middle) + thick),
    at.at(middle, depth + out, roof(middle) + thick),
    at.at(-eave, depth + out, roof(-eave) + thick),
  ];
  const board = polygon([
    -eave,
    roof(-eave),
    middle,
    roof(middle),
    width + eave,
    roof(-eave),
    width + eave,
    roof(-eave) + thick,
    middle,
    roof(middle) + thick,
    -eave,
    roof(-eave) + thick,
  ]);
  const foot = thick - 1;
  return [
    at.side(rect(-depth, 0, depth, roof(0)), deep),
    at.front(polygon([0, 0, width, 0, width, height, middle, roof(middle), 0, height]), cyan),
    facet(slope, blue),
    at.front(board, deep, -out),
    chimney
      ? [
          facet(
            [
              at.at(x, y, roof(x) + foot),
              at.at(x, y + size, roof(x) + foot),
              at.at(x, y + size, top),
              at.at(x, y, top),
            ],
            cyan,
          ),
          facet(
            [
              at.at(x, y, roof(x) + foot),
              at.at(x + size, y, roof(x + size) + foot),
              at.at(x + size, y, top),
              at.at(x, y, top),
            ],
            pale,
          ),
          // It is open: both inner walls show, one of them in the light.
          at.top(rect(x, y, size, size), navy, top),
          at.top(polygon([x, y, x, y + size, x + size, y + size]), deep, top),
        ]
      : [],
  ];
}
