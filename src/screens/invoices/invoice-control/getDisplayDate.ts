import type { useLocaleDateStringFormatter } from '@/core/dates';

export type FormatDate = ReturnType<typeof useLocaleDateStringFormatter>;

/** "March" or "March 2024", in the display language. */
export const getDisplayDate = (formatDate: FormatDate, date: Date | string, withYear = false): string =>
  formatDate(new Date(date), {
    format: { day: undefined, month: 'long', year: withYear ? 'numeric' : undefined },
  });
