import {
  capitalize,
  replaceBrAndPTagsFromHTMLText,
  sanitiseHTML,
  startCase,
  toString as textOf,
  truncateIfNeeded,
} from './text';

test('letter case', () => {
  expect(capitalize('øL')).toBe('Øl');
  expect(startCase('kari NORDMANN  ås')).toBe('Kari Nordmann  Ås');
});

test('truncateIfNeeded shortens only what is longer', () => {
  expect(truncateIfNeeded('x'.repeat(31), 30)).toBe(`${'x'.repeat(30)}...`);
  expect(truncateIfNeeded('x'.repeat(30), 30)).toBe('x'.repeat(30));
  expect(truncateIfNeeded(undefined, 30)).toBeUndefined();
});

test('toString gives nothing for what is unset or has no text', () => {
  expect([0, false, '', undefined, null, Object.create(null)].map(textOf)).toEqual(Array(6).fill(undefined));
  expect([5, true, 'a'].map(textOf)).toEqual(['5', 'true', 'a']);
});

test('paragraphs become line breaks', () => {
  expect(sanitiseHTML('<p>a</p>\r\n  <p>b<br/> c</br>d<p/>')).toBe('a<br>b<br>c<br>d<br>');
  expect(sanitiseHTML(undefined)).toBeUndefined();
  expect(replaceBrAndPTagsFromHTMLText('<P>a</p>b<br />c<BR/>d<pre>')).toBe('\na\nb\nc\nd<pre>');
});
