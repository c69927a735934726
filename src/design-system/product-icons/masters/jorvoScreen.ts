import type { Block, Marks } from '../draw/block';
import { lettering } from '../draw/lettering';
import { band, disc, moved, rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, screen } = palette;

/** The operator's mark: a deep bowl with a ball above it, as wide as given. */
const veltrumMark = (x: number, y: number, width: number) =>
  moved(
    [...band([2.7, 19.9, 8.4, 2.7, 19.6, 2.7, 25.3, 19.9], 5.4, 7), ...disc(14, 17.9, 4.1)],
    x,
    y,
    width / 28,
  );

/** The operator's mark beside the label of its TV product, for a television of the given width. */
export const jorvoScreen = (at: Block, width = 186): Marks => [
  at.front(veltrumMark(width * 0.11, width * 0.2, width * 0.21), cyan),
  at.front(rect(width * 0.37, width * 0.19, width * 0.5, width * 0.21, width * 0.03), cyan),
  at.front(lettering('Jorvo', width * 0.405, width * 0.24, width * 0.115, 2.1), screen),
];
