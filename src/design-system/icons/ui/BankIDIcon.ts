import { bankBars } from '../shapes';

export const BankIDIcon = () => bankBars(3, 8, 26 / 11);
