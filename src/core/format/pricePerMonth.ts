import { getString } from '../texts/getString';
import { formatShortPrice } from './numbers';

/** "399,-/mo." */
export const pricePerMonth = (amount: number): string =>
  getString('generic_per_month__format', { value: formatShortPrice(amount) });

/** "*Ordinary 499,-/mo." */
export const ordinaryPricePerMonth = (amount: number): string =>
  getString('generic_ordinary_per_month__format', { value: formatShortPrice(amount) });
