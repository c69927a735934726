import { type DateValue, formatDate } from '@/core/dates';

/** "March" or "March 2024", in the display language. */
export const getDisplayDate = (date: DateValue, withYear = false): string =>
  formatDate(date, {
    format: { day: undefined, month: 'long', year: withYear ? 'numeric' : undefined },
  });
