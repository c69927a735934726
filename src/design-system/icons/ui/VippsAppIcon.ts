/*
 * Leaves the tile without a colour of its own, while the reduced glyph is paired with white.
 */
import { scale } from '../draw';
import { appTile } from '../laterShapes';
import { VippsIcon } from './VippsIcon';

export const VippsAppIcon = () => [appTile(), [scale(VippsIcon(), 0.6), 'white']] as const;
