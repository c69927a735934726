import { handleDates } from './handleDates';

test.each([
  ['2024-02-29', new Date(2024, 1, 29)],
  ['2024-05-01T10:00:00.123Z', new Date('2024-05-01T10:00:00.123Z')],
  ['2024-05-01T10:00+02:00', new Date('2024-05-01T08:00:00Z')],
  ['2024-05-01T10:00:00.000+0200', new Date('2024-05-01T08:00:00Z')],
  ['2024-05-01T10:00:00', new Date('2024-05-01T10:00:00')],
  ['2024-13-01', '2024-13-01'],
  ['2023-02-29', '2023-02-29'],
  ['2024-05-01T29:00:00Z', '2024-05-01T29:00:00Z'],
  ['Kampanje 2024-01-01', 'Kampanje 2024-01-01'],
  ['2024-01-01 ', '2024-01-01 '],
  ['4790000001', '4790000001'],
])('%j inside an answer reads as %j', (day, value) => {
  expect(handleDates({ list: [{ day }], day })).toEqual({ list: [{ day: value }], day: value });
});

test('a text by itself stays a text', () => {
  expect(handleDates('2024-02-29')).toBe('2024-02-29');
});

test('what people write stays a text, such as the name of a SIM card or a date of birth that has leaked', () => {
  const answer = {
    personalName: '2026-12-24',
    assets: [{ text: '1961-05-17' }],
    shortDescription: '2026-12-31',
  };
  expect(handleDates(JSON.parse(JSON.stringify(answer)))).toEqual(answer);
});

test('a day without a time stays that day when it is saved or sent, and read again', () => {
  const answer = handleDates({ day: '2024-02-29' });
  const saved = JSON.stringify(answer);
  expect(saved).toBe('{"day":"2024-02-29T00:00:00.000Z"}');
  expect(handleDates(JSON.parse(saved))).toEqual(answer);
});
