/*
 * Lists a coloured tile first, then the glyph in white at 0.6 of its size.
 */
import { scale } from '../draw';
import { appTile } from '../laterShapes';
import { VippsIcon } from './VippsIcon';

export const VippsAppDudovuraVevi = () =>
  [
    [appTile(), '#FF5B24'],
    [scale(VippsIcon(), 0.6), 'white'],
  ] as const;
