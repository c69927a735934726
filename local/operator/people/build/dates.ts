import { addDays, addMonths, set, startOfDay } from 'date-fns';

/** Noon, so that it is the same day wherever it is read. */
const noon = { hours: 12, minutes: 0, seconds: 0, milliseconds: 0 };

export const inDays = (days: number): Date => set(addDays(new Date(), days), noon);
export const inMonths = (months: number): Date => set(addMonths(new Date(), months), noon);
/** The first day of the month that lies so many months ahead. */
export const monthStart = (months = 0): Date =>
  set(addMonths(startOfDay(new Date()), months), { date: 1, ...noon });

/** The birth date of someone who has this age today, and the next birthday in so many days. */
export const bornFor = (age: number, daysToBirthday = 100): Date =>
  addMonths(inDays(daysToBirthday), -12 * (daysToBirthday > 0 ? age + 1 : age));
