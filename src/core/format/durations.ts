import { secondsInDay } from 'date-fns/constants';
import { getString } from '../texts/getString';

export interface Duration {
  hours: number;
  minutes: number;
  seconds: number;
}
export interface Age {
  years: number;
  months: number;
}
type TimeUnit = 'days' | keyof Duration;

const names = {
  days: ['generic_days_singular', 'generic_days_plural'],
  hours: ['generic_hours_singular', 'generic_hours_plural'],
  minutes: ['generic_minutes_singular', 'generic_minutes_plural'],
  seconds: ['generic_seconds_singular', 'generic_seconds_plural'],
} as const;
const unitName = (unit: TimeUnit, value: number) => getString(names[unit][value === 1 ? 0 : 1]);

/** Whole hours, minutes and seconds; the sign doesn't matter. */
function convertTimeToDuration(time: number): Duration {
  const seconds = Math.floor(Math.abs(time));
  return {
    seconds: seconds % 60,
    minutes: Math.floor(seconds / 60) % 60,
    hours: Math.floor(seconds / 3600),
  };
}

export function durationToSeconds({ hours, minutes, seconds }: Duration): number {
  return seconds + 60 * minutes + 3600 * hours;
}

/** The units with the blank that belongs before them, if any: "1 time", but "1t". */
function getUnitStringForDuration(duration: Duration, short = false): Record<keyof Duration, string> {
  if (short) {
    return {
      hours: getString('time_unit_hour_short'),
      minutes: getString('time_unit_minute_short'),
      seconds: getString('time_unit_second_short'),
    };
  }
  return {
    hours: ` ${unitName('hours', duration.hours)}`,
    minutes: ` ${unitName('minutes', duration.minutes)}`,
    seconds: ` ${unitName('seconds', duration.seconds)}`,
  };
}

export function formatTimeToReadableDuration(
  time: number | Duration,
  short = false,
  smallestUnit: keyof Duration = 'seconds',
): string {
  const duration = typeof time === 'number' ? convertTimeToDuration(time) : time;
  const units = getUnitStringForDuration(duration, short);
  const { hours, minutes, seconds } = duration;
  const parts = [hours ? hours + units.hours : ''];
  if (smallestUnit !== 'hours') parts.push(hours || minutes ? minutes + units.minutes : '');
  if (smallestUnit === 'seconds') parts.push(seconds + units.seconds);
  return parts.filter(Boolean).join(' ');
}

export function formatMillisecondsToBiggestUnit(
  milliseconds: number,
  short = false,
): { value: number; unit: string } {
  const seconds = Math.trunc(milliseconds / 1000);
  const amounts = {
    days: Math.trunc(seconds / secondsInDay),
    hours: Math.trunc(seconds / 3600),
    minutes: Math.trunc(seconds / 60),
  };
  const biggest = (['days', 'hours', 'minutes'] as const).find((unit) => amounts[unit] !== 0);
  const value = biggest ? amounts[biggest] : seconds;
  const unit = unitName(biggest ?? 'seconds', value);
  return { value, unit: short ? unit.slice(0, 1) : unit };
}

export function convertAgeToString({ years, months }: Age): string {
  const monthsText = `${months} ${getString(months === 1 ? 'generic_month' : 'generic_months')}`;
  if (!years) return monthsText;
  return `${years} ${getString(years > 1 ? 'generic_years' : 'generic_year')} ${monthsText}`;
}
