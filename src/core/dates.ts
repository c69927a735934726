import { millisecondsInDay } from 'date-fns/constants';
import { now } from '@/platform/clock';
import type { Age } from './format/durations';
import { currentLanguage$, getString, type LanguagePreference } from './texts/getString';
import { phoneLocale$ } from './texts/textState';

export const RelativeTimes = { YESTERDAY: 0, TODAY: 1, TOMORROW: 2, PAST: 3, FUTURE: 4 } as const;
export type RelativeTimes = (typeof RelativeTimes)[keyof typeof RelativeTimes];

export interface Period {
  fromDate?: Date;
  toDate?: Date;
}
export type DateValue = Date | string | number | null | undefined;
export interface DateOptions {
  /** Replaces the parts of "Jan 5, 2024" one by one; a part set to `undefined` is left out. */
  format?: Pick<Intl.DateTimeFormatOptions, 'day' | 'month' | 'year'>;
}

export function getCurrentDate(): Date {
  return new Date(now());
}

const formats = new Map<string, Intl.DateTimeFormat>();

/** Making a format takes a hundred times longer than using it. */
function getDateFormat(locale: string | undefined, parts: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify([locale, parts]);
  const format = formats.get(key) ?? new Intl.DateTimeFormat(locale, parts);
  formats.set(key, format);
  return format;
}

/** The phone's own way to write dates, unless it speaks another language than the app. */
function getSystemLocale(): string | undefined {
  const [language, phoneLocale] = [currentLanguage$.get(), phoneLocale$.get()];
  return phoneLocale?.split('-')[0] === language ? phoneLocale : language;
}

/** The start of a date's local day, in UTC. */
const toUtcDay = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());

/** Registers write 0001-01-01 or 1900-01-01 for an unknown day. The app reads the first as 1 January 1901. */
export const isKnown = (date: Date): boolean => date.getFullYear() > 1901;

export function formatLocaleDate(
  value: DateValue,
  locale: LanguagePreference,
  options?: DateOptions,
): string {
  const date = new Date(value ?? Number.NaN);
  if (!isKnown(date)) return getString('generic_unknown_date');
  const parts: Intl.DateTimeFormatOptions = {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    ...options?.format,
    // On a phone, dates and formats disagree about summer time before 1970.
    timeZone: 'UTC',
  };
  return getDateFormat(locale === 'system' ? getSystemLocale() : locale, parts).format(toUtcDay(date));
}

/** "Jan 5, 2024" in the app's language. Like texts, dates are drawn anew when the language changes. */
export const formatDate = (value: DateValue, options?: DateOptions): string =>
  formatLocaleDate(value, 'system', options);

/** Calendar days in local time, so neither the hour nor daylight-saving time matters; `exact` counts full 24 hours. */
export function getRelativeDaysBetween(later: Date, earlier: Date, exact = false): number {
  const difference = exact ? later.getTime() - earlier.getTime() : toUtcDay(later) - toUtcDay(earlier);
  return Math.floor(difference / millisecondsInDay);
}

const monthsBetween = (from: Date, to: Date) =>
  (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth();

export function getMonthsBetweenDates(from: Date, to: Date): number {
  return Math.max(0, monthsBetween(from, to));
}

export function getRelativeTime(days: number): RelativeTimes {
  if (days > 1) return RelativeTimes.FUTURE;
  if (days > 0) return RelativeTimes.TOMORROW;
  if (days === 0) return RelativeTimes.TODAY;
  return days >= -1 ? RelativeTimes.YESTERDAY : RelativeTimes.PAST;
}

/** In the month before a birthday this gives 12 months, not one year less a month: "0 years 12 months". */
export function getAge(date: Date): Age {
  const today = getCurrentDate();
  const years = today.getFullYear() - date.getFullYear();
  const months = today.getMonth() - date.getMonth();
  const yearIsIncomplete = months < 0 || (months === 0 && today.getDate() < date.getDate());
  return yearIsIncomplete ? { years: years - 1, months: months + 12 } : { years, months };
}

/** Both ends belong to the period; a missing end leaves it open. */
export function isCurrentlyValidPeriod({ fromDate, toDate }: Period, currentDate: Date): boolean {
  return (!fromDate || fromDate <= currentDate) && (!toDate || currentDate <= toDate);
}

export function IsValidOrInCurrentMonth(period: Period): boolean {
  const today = getCurrentDate();
  if (!period.toDate || monthsBetween(period.toDate, today) === 0) return true;
  return isCurrentlyValidPeriod(period, today);
}

/** False unless both bounds are known. */
export function dateIsBetweenDates(date: Date, from: Date | undefined, to: Date | undefined): boolean {
  return Boolean(from && to && from <= date && date <= to);
}

/** False also for 9999-12-31, which registers write for what goes on. */
export const hasEnd = (date: Date | undefined): date is Date => !!date && date.getFullYear() < 9999;

export function isDatePassed(date: Date): boolean {
  return date.getTime() < now();
}
