import { currentLanguage$ } from '@/core/texts/getString';
import { createGreeting } from './createGreeting';

beforeAll(() => currentLanguage$.set('nb'));

const dayTimes = [
  { partOfDay: 'MORNING', start: '03:00', end: '09:59' },
  { partOfDay: 'DAY', start: '10:00', end: '13:59' },
  { partOfDay: 'EVENING', start: '14:00', end: '16:59' },
  { partOfDay: 'NIGHT', start: '17:00', end: '02:59' },
];
const at = (time: string) => new Date(`2027-02-28T${time}:00`);

test.each([
  ['03:00', 'God morgen Nora'],
  ['09:59', 'God morgen Nora'],
  ['10:00', 'Hei Nora'],
  ['16:59', 'God ettermiddag Nora'],
  ['23:30', 'God kveld Nora'],
  ['00:15', 'God kveld Nora'],
])('greets at %s with "%s"', (time, greeting) => {
  expect(createGreeting('Nora', new Date('1984-07-01'), at(time), dayTimes)).toBe(greeting);
});

test.each([
  ['a broken setting', undefined, 'Hei Nora'],
  ['an entry that no time fits', [{ partOfDay: 'MORNING', start: '12:00', end: '12:00' }], 'Hei Nora'],
  ['an unreadable entry before a good one', [{ start: 3 }, dayTimes[2]], 'God ettermiddag Nora'],
  ['the first of two that fit', [dayTimes[2], { ...dayTimes[2], partOfDay: 'DAY' }], 'God ettermiddag Nora'],
  ['a part of the day without words', [{ ...dayTimes[2], partOfDay: 'TEATIME' }], undefined],
])('goes by %s', (_, setting, greeting) => {
  expect(createGreeting('Nora', undefined, at('15:00'), setting)).toBe(greeting);
});

test.each([
  ['today', new Date(1984, 1, 28), true],
  ['today, with a time', new Date('1984-02-28T23:30:00'), true],
  ['on a leap day', new Date(1984, 1, 29), false],
  ['on an unknown day', new Date(1900, 1, 28), false],
])('congratulates who was born %s', (_, birthDate, isCongratulated) => {
  const greeting = createGreeting('Nora', birthDate, at('12:00'), dayTimes);
  expect(greeting === 'Gratulerer med dagen, Nora!').toBe(isCongratulated);
});
