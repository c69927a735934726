import { formatPrice } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';

/** "399,-/mo." */
export const pricePerMonth = (amount: number): string =>
  getString('generic_per_month__format', { value: formatPrice(amount, true) });
