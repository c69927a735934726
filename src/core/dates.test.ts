import * as dates from './dates';
import { currentLanguage$ } from './texts/getString';
import { phoneLocale$ } from './texts/textState';

const { RelativeTimes } = dates;
const today = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

test('dates follow the chosen language, and a missing one is said to be unknown', () => {
  const date = new Date(2024, 4, 17);
  currentLanguage$.set('nb');
  expect(dates.formatDate(date)).toBe('17. mai 2024');
  expect(dates.formatDate(date, { format: { day: undefined, month: 'long' } })).toBe('mai 2024');
  currentLanguage$.set('en');
  expect(dates.formatDate(date)).toBe('May 17, 2024');
  for (const value of [undefined, null, 'soon', '1900-01-01', '0001-01-01'])
    expect(dates.formatDate(value)).toBe('Unknown date');
});

test('a birthday long ago is written as that day where the phone’s formats count its hours differently', () => {
  const { DateTimeFormat } = Intl;
  const formats = jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((locale, parts) => new DateTimeFormat(locale, { timeZone: 'Etc/GMT+12', ...parts }));
  const text = dates.formatLocaleDate(new Date(1955, 6, 15), 'nb', { format: { month: 'long' } });
  formats.mockRestore();
  expect(text).toBe('15. juli 1955');
});

test.each([
  ['en-GB', 'en', '17 May 2024'],
  ['en-GB', 'nb', '17. mai 2024'],
  ['de-DE', 'en', 'May 17, 2024'],
] as const)('on a phone in %s the app, in %s, writes %s', (phoneLocale, language, text) => {
  phoneLocale$.set(phoneLocale);
  currentLanguage$.set(language);
  expect(dates.formatDate(new Date(2024, 4, 17))).toBe(text);
  phoneLocale$.set(undefined);
});

test.each([
  ['2024-05-17T00:30', '2024-05-16T23:30', false, 1],
  ['2024-05-17T00:30', '2024-05-16T23:30', true, 0],
  ['2024-05-17T10:00', '2024-05-17T11:00', true, -1],
  ['2024-04-01T00:00', '2024-03-30T00:00', false, 2],
  ['2024-05-15T23:00', '2024-05-17T01:00', false, -2],
])('from %s back to %s (exact: %s) it is %d days', (later, earlier, exact, expected) => {
  expect(dates.getRelativeDaysBetween(new Date(later), new Date(earlier), exact)).toBe(expected);
});

test.each([
  [2, RelativeTimes.FUTURE],
  [1, RelativeTimes.TOMORROW],
  [0, RelativeTimes.TODAY],
  [-1, RelativeTimes.YESTERDAY],
  [-2, RelativeTimes.PAST],
])('%d days from today', (days, expected) => {
  expect(dates.getRelativeTime(days)).toBe(expected);
});

test('months between dates ignore the day', () => {
  expect(dates.getMonthsBetweenDates(new Date(2024, 0, 31), new Date(2024, 1, 1))).toBe(1);
  expect(dates.getMonthsBetweenDates(new Date(2024, 1, 1), new Date(2024, 0, 31))).toBe(0);
});

test.each([
  ['2023-12-20', { years: 0, months: 12 }],
  ['2023-12-10', { years: 1, months: 0 }],
  ['2000-03-31', { years: 24, months: 9 }],
])('on 10 December 2024 the age since %s', (date, expected) => {
  today('2024-12-10T12:00');
  expect(dates.getAge(new Date(`${date}T00:00`))).toEqual(expected);
});

test.each([
  [{}, true],
  [{ toDate: new Date(2024, 4, 1) }, true],
  [{ toDate: new Date(2024, 3, 30) }, false],
  [{ toDate: new Date(2023, 4, 20) }, false],
  [{ fromDate: new Date(2024, 5, 1), toDate: new Date(2024, 6, 1) }, false],
  [{ toDate: new Date(2024, 6, 1) }, true],
])('period %j in May 2024: %s', (period, expected) => {
  today('2024-05-17T12:00');
  expect(dates.IsValidOrInCurrentMonth(period)).toBe(expected);
});

test('dateIsBetweenDates needs both bounds', () => {
  const date = new Date(2024, 4, 17);
  expect(dates.dateIsBetweenDates(date, date, date)).toBe(true);
  expect(dates.dateIsBetweenDates(date, date, undefined)).toBe(false);
});
