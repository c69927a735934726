import type { Block, Marks } from '../draw/block';
import { polygon } from '../draw/outlines';
import { palette } from '../draw/palette';

const { blue, sky } = palette;

/** A sheet whose upper right corner is folded over. */
export const foldedSheet = (at: Block, width: number, height: number, face: string, edge: string): Marks => {
  const fold = width * 0.26;
  const outline = (inset: number) =>
    polygon(
      [
        inset,
        inset,
        width - inset,
        inset,
        width - inset,
        height - fold,
        width - fold,
        height - inset,
        inset,
        height - inset,
      ],
      [7, 7, 2, 2, 7],
    );
  return [
    at.frontSolid(outline(0), [sky, edge], 7),
    at.front(outline(2.5), face),
    at.front(
      polygon([width - fold, height, width - fold, height - fold, width, height - fold], [0, 6, 0]),
      blue,
    ),
  ];
};
