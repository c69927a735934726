import { checkIfEmail, readEmail } from './email';

test.each<[(text: string) => unknown, string, unknown]>([
  [checkIfEmail, 'a@b', true],
  [checkIfEmail, 'a b@c', false],
  [checkIfEmail, '@c', false],
  [readEmail, 'a@b.example ', 'a@b.example'],
  [readEmail, 'a b@c', ''],
])('%p of "%s" is %j', (read, input, expected) => {
  expect(read(input)).toBe(expected);
});
