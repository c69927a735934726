import { type Curve, crossings, distance, divide, isStraight, type Point, pointAt, reversed } from './curves';
import { parsePath, printPath } from './path';

/**
 * Takes shapes out of a drawing. Each must be one clean outline: for two crossing lines give two shapes.
 */
export const cut = (drawing: string, ...holes: string[]): string => holes.reduce(cutOne, drawing);

function cutOne(drawing: string, hole: string): string {
  const [edges, tools] = [drawing, hole].map((text) => parsePath(text).flatMap(({ curves }) => curves)) as [
    Curve[],
    Curve[],
  ];
  const edgeCuts = edges.map((): number[] => []);
  const toolCuts = tools.map((): number[] => []);
  edges.forEach((edge, i) => {
    tools.forEach((tool, j) => {
      for (const [t, u] of crossings(edge, tool)) {
        edgeCuts[i]?.push(t);
        toolCuts[j]?.push(u);
      }
    });
  });
  const middle = (curve: Curve) => pointAt(curve, 0.5);
  return printPath(
    chain([
      ...edges
        .flatMap((edge, i) => pieces(edge, edgeCuts[i]))
        .filter((piece) => !layers(tools, middle(piece))),
      // Where shapes of the drawing overlap, each of them needs the hole's edge once.
      ...tools
        .flatMap((tool, j) => pieces(tool, toolCuts[j]))
        .flatMap((piece) => Array<Curve>(Math.max(0, layers(edges, middle(piece)))).fill(reversed(piece))),
    ]),
  );
}

function pieces(curve: Curve, cuts: number[] = []): Curve[] {
  const result: Curve[] = [];
  let rest = curve;
  let done = 0;
  for (const t of cuts.sort((a, b) => a - b)) {
    if (t - done < 1e-4 || t > 1 - 1e-4) continue;
    const [piece, after] = divide(rest, (t - done) / (1 - done));
    result.push(piece);
    rest = after;
    done = t;
  }
  return [...result, rest];
}

/** How many outlines lie around the point (holes count against). */
function layers(outline: Curve[], [x, y]: Point): number {
  let count = 0;
  for (const curve of outline) {
    const steps = isStraight(curve) ? 1 : 16;
    let a = curve[0];
    for (let i = 1; i <= steps; i++) {
      const b = i === steps ? curve[3] : pointAt(curve, i / steps);
      if (a[1] > y !== b[1] > y && x < a[0] + ((y - a[1]) / (b[1] - a[1])) * (b[0] - a[0]))
        count += b[1] > a[1] ? 1 : -1;
      a = b;
    }
  }
  return count;
}

/** Puts loose pieces together to closed outlines. */
function chain(loose: Curve[]): Curve[][] {
  const outlines: Curve[][] = [];
  const rest = [...loose];
  for (let piece = rest.shift(); piece; piece = rest.shift()) {
    const outline = [piece];
    const start = piece[0];
    let end = piece[3];
    while (distance(end, start) > 0.03) {
      const gaps = rest.map((other) => distance(other[0], end));
      const nearest = gaps.indexOf(Math.min(...gaps));
      const [following] = (gaps[nearest] ?? 1) < 0.1 ? rest.splice(nearest, 1) : [];
      if (!following) break;
      outline.push(following);
      end = following[3];
    }
    outlines.push(outline);
  }
  return outlines;
}
