import * as z from 'zod/mini';
import { isKnown } from '@/core/dates';
import { decode, validArray } from '@/core/decoders';
import { getString } from '@/core/texts/getString';

const minute = z.pipe(
  z.string().check(z.regex(/^([01]?\d|2[0-3]):[0-5]\d$/)),
  z.transform((time: string) => {
    const [hours, minutes] = time.split(':');
    return Number(hours) * 60 + Number(minutes);
  }),
);
const dayTimes = validArray(z.object({ partOfDay: z.string(), start: minute, end: minute }));

type Greeting = 'greeting_day' | 'greeting_morning' | 'greeting_evening' | 'greeting_night';
const greetings: Record<string, Greeting | undefined> = {
  UNKNOWN: 'greeting_day',
  DAY: 'greeting_day',
  MORNING: 'greeting_morning',
  EVENING: 'greeting_evening',
  NIGHT: 'greeting_night',
};

const isBirthday = (birthDate: Date, today: Date) =>
  isKnown(birthDate) && birthDate.getMonth() === today.getMonth() && birthDate.getDate() === today.getDate();

/** Whether a minute of the day lies in a range, which may go over midnight. */
const isWithin = (time: number, { start, end }: { start: number; end: number }) =>
  end > start ? start <= time && time <= end : end < start && (time >= start || time <= end);

/** What the front page says to the customer now; nothing for a part of the day that it has no words for. */
export function createGreeting(
  name: string,
  birthDate: Date | undefined,
  today: Date,
  /** The operator's setting, as parsed. */
  setting: unknown,
): string | undefined {
  if (birthDate && isBirthday(birthDate, today)) return getString('greeting_birthday', { name });
  const time = today.getHours() * 60 + today.getMinutes();
  const partOfDay = decode(dayTimes, setting)?.find((range) => isWithin(time, range))?.partOfDay ?? 'DAY';
  const greeting = greetings[partOfDay];
  return greeting && getString(greeting, { name });
}
