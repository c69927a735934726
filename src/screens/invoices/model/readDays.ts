import { millisecondsInDay } from 'date-fns/constants';

/** A day that came without a time has been read as midnight in Greenwich: west of it, that is the day before. */
const readDay = (date: Date): Date =>
  date.getTime() % millisecondsInDay === 0
    ? new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
    : date;

/** Makes the dates of a bill the same days in every time zone. */
export const readDays = <Bill extends object>(bill: Bill): Bill =>
  Object.fromEntries(
    Object.entries(bill).map(([name, value]) => [name, value instanceof Date ? readDay(value) : value]),
  ) as Bill;
