import { assertWebAddress, mayOpen } from './addresses';

test.each([
  ['https://www.veltrum.example/a?b=javascript:1', true],
  ['dozezizuvar://inbox', true],
  ['tel:+4790000000', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['\u0001javascript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['file:///etc/passwd', false],
  ['blob:https://a.example/1', false],
  ['/path', false],
  ['', false],
])('%j may open: %s', (url, expected) => {
  expect(mayOpen(url)).toBe(expected);
});

test('only web addresses open in the browser', () => {
  expect(() => assertWebAddress('HTTPS://a.example')).not.toThrow();
  expect(() => assertWebAddress('dozezizuvar://login')).toThrow();
});
