/*
 * Only the bars carry a colour; the tile is a plain drawing without one.
 */
import { appTile, bankBars } from '../laterShapes';

export const BankIDAppIcon = () => [appTile(), [bankBars(8, 11, 16 / 11), 'white']] as const;
