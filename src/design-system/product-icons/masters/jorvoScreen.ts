import type { Block, Marks } from '../draw/block';
import { lettering } from '../draw/lettering';
import { rect } from '../draw/outlines';
import { palette } from '../draw/palette';

const { cyan, screen } = palette;

/** The operator's mark beside the label of its TV product, for a television of the given width. */
export const jorvoScreen = (at: Block, width = 186): Marks => [
  at.front(lettering('V', width * 0.12, width * 0.2, width * 0.19, 3), cyan),
  at.front(rect(width * 0.37, width * 0.19, width * 0.5, width * 0.21, width * 0.03), cyan),
  at.front(lettering('Jorvo', width * 0.405, width * 0.24, width * 0.115, 2.1), screen),
];
