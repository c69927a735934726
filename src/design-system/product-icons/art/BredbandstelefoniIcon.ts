/*
 * Draws a handset with three waves spreading from one centre.
 */
import { block } from '../draw/block';
import { arc } from '../draw/outlines';
import { palette } from '../draw/palette';
import { handset } from '../masters/handset';

const { cyan, deep } = palette;

export const BredbandstelefoniIcon = () => {
  const at = block(110, 142);
  // The radii grow by 26 each time, which spaces the waves evenly; flatMap merges them into one
  // outline for a single solid.
  const waves = [34, 60, 86].flatMap((radius) => arc(24, 6, radius, 13, -16, 58));
  return [handset(at, 96), at.frontSolid(waves, [cyan, deep], 8)];
};
