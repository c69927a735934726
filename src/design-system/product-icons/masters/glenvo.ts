import { type Block, block, type Marks } from '../draw/block';
import { band } from '../draw/outlines';
import { palette } from '../draw/palette';
import { badgePlace } from './guarded';
import { shield } from './shield';

const { white } = palette;

/** The dark shield with its check mark: the product itself, and half as large the badge of what it covers. */
const checked = (at: Block, width: number): Marks => [
  shield(at, width),
  at.front(
    band(
      [-width * 0.22, width * 0.62, -width * 0.05, width * 0.44, width * 0.24, width * 0.78],
      width * 0.12,
    ),
    white,
  ),
];

export const glenvoShield = () => checked(block(128, 224), 168);
export const glenvoBadge = () => checked(badgePlace(), 84);
