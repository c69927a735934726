/*
 * The bars span eleven units, so 16 / 11 makes them 16 wide.
 */
import { appTile, bankBars } from '../laterShapes';

export const BankIDAppDudovuraVevi = () =>
  [
    [appTile(), '#39134C'],
    [bankBars(8, 11, 16 / 11), 'white'],
  ] as const;
