import { block, type Marks } from '../draw/block';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { pale, sky } = palette;

/** A small square plate round a place of the canvas, turned so that its thickness shows. */
export const tile = (x: number, y: number, size: number, [face, edge]: readonly [string, string]): Marks => {
  const at = block(x, y);
  const plate = (inset: number) =>
    rect(inset - size / 2, inset - size / 2, size - 2 * inset, size - 2 * inset, size * 0.2);
  // A pale plate needs a rim, or it is lost on a white page.
  return face === pale
    ? [at.frontSolid(plate(0), [sky, edge], size * 0.4), at.front(plate(1.5), pale)]
    : at.frontSolid(plate(0), [face, edge], size * 0.4);
};
