import { formatDate } from '@/core/dates';

/** "March" or "March 2024", in the display language. */
export const getDisplayDate = (date: Date | string, withYear = false): string =>
  formatDate(new Date(date), {
    format: { day: undefined, month: 'long', year: withYear ? 'numeric' : undefined },
  });
