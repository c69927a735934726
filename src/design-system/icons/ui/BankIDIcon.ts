/*
 * Has the coloured version's measures, but returns a plain drawing without a colour.
 */
import { bankBars } from '../laterShapes';

export const BankIDIcon = () => bankBars(3, 8, 26 / 11);
