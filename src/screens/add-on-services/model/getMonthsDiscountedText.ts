import { getString } from '@/core/texts/getString';

/** "1 month", "2 months". */
export const getMonthsDiscountedText = (months: number): string =>
  getString(months > 1 ? 'generic_months_plural__format' : 'generic_months_singular__format', { months });
