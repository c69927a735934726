import {
  capitalize,
  replaceBrAndPTagsFromHTMLText,
  sanitiseHTML,
  startCase,
  stripHTMLFromText,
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

test.each([
  ['<p class="a>b">Fri <b>data</b></p>', 'Fri data'],
  ['Spar%20mer', 'Spar mer'],
  ['Spar 20 % <b>nå</b>', 'Spar 20 % nå'],
  ['%3Cb%3Ehei%3C/b%3E', 'hei'],
  ['A &amp; B<script>alert(1)</script>', 'A & B'],
  ['under < 5 GB', 'under < 5 GB'],
])('stripHTMLFromText(%j) is "%s"', (html, expected) => {
  expect(stripHTMLFromText(html)).toBe(expected);
});

test('paragraphs become line breaks', () => {
  expect(sanitiseHTML('<p>a</p>\r\n  <p>b<br/> c</br>d<p/>')).toBe('a<br>b<br>c<br>d<br>');
  expect(sanitiseHTML(undefined)).toBeUndefined();
  expect(replaceBrAndPTagsFromHTMLText('<P>a</p>b<br />c<BR/>d<pre>')).toBe('\na\nb\nc\nd<pre>');
});
