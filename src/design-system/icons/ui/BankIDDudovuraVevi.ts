/*
 * The bars span eleven units, so 26 / 11 stretches them from x 3 to 29.
 */
import { bankBars } from '../laterShapes';

export const BankIDDudovuraVevi = () => [[bankBars(3, 8, 26 / 11), '#39134C']] as const;
