import { getString } from '@/core/texts/getString';

/** "1 month", "2 months". */
export const getMonthsDiscountedText = (months: number): string =>
  getString(months > 1 ? 'generic_months_plural__format' : 'generic_months_singular__format', { months });

/** "49,- for 1 month", "49,- for 2 months". */
export const priceForMonths = (price: string, months: number): string =>
  getString(
    months > 1 ? 'generic_price_valid_months_plural__format' : 'generic_price_valid_month_singular__format',
    { price, months },
  );
