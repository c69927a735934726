import { appTile, bankBars } from '../shapes';

export const BankIDAppIcon = () => [appTile(), [bankBars(8, 11, 16 / 11), 'white']] as const;
