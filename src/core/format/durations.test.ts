import { currentLanguage$ } from '../texts/getString';
import {
  convertAgeToString,
  formatMillisecondsToBiggestUnit,
  formatTimeToReadableDuration,
} from './durations';

beforeEach(() => currentLanguage$.set('nb'));

test.each<[Parameters<typeof formatTimeToReadableDuration>, string]>([
  [[3725], '1 time 2 minutter 5 sekunder'],
  [[-3725.9, true], '1t 2min 5sek'],
  [[3600], '1 time 0 minutter 0 sekunder'],
  [[5], '5 sekunder'],
  [[0], '0 sekunder'],
  [[59, false, 'minutes'], ''],
  [[3725, false, 'minutes'], '1 time 2 minutter'],
  [[{ hours: 30, minutes: 1, seconds: 0 }, false, 'hours'], '30 timer'],
])('formatTimeToReadableDuration(%j) is "%s"', (args, expected) => {
  expect(formatTimeToReadableDuration(...args)).toBe(expected);
});

const [second, minute, hour, day] = [1000, 60_000, 3_600_000, 86_400_000];

test.each<[number, boolean, number, string]>([
  [day + hour + minute + second, false, 1, 'dag'],
  [3 * hour, true, 3, 't'],
  [minute - 1, false, 59, 'sekunder'],
  [0, false, 0, 'sekunder'],
])('formatMillisecondsToBiggestUnit(%d, %s) is %d %s', (milliseconds, short, value, unit) => {
  expect(formatMillisecondsToBiggestUnit(milliseconds, short)).toEqual({ value, unit });
});

test.each([
  [2, 3, '2 år 3 måneder'],
  [0, 1, '1 måned'],
  [1, 0, '1 år 0 måneder'],
  [0, 12, '12 måneder'],
])('an age of %d years and %d months is "%s"', (years, months, expected) => {
  expect(convertAgeToString({ years, months })).toBe(expected);
});

test('the English words follow the language', () => {
  currentLanguage$.set('en');
  expect(formatTimeToReadableDuration(3725)).toBe('1 hour 2 minutes 5 seconds');
  expect(convertAgeToString({ years: 1, months: 2 })).toBe('1 year 2 months');
});
