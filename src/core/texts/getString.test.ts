/*
 * Checks how a text is chosen and filled in: the key itself while debugging, else a remote text in
 * the current language, else the built-in one. Language, debug switch and remote table live in
 * holders shared by the whole module, so they are reset before each test. Warnings are caught by a
 * spy, because they are part of what is tested.
 */
import {
  currentLanguage$,
  debugLocalization$,
  escapeMarkup,
  formatString,
  getAllLanguages,
  getLanguageName,
  getString,
  getTextLanguageForAPI,
  type LanguageCode,
  parseLanguagePref,
  type RemoteTextTable,
  remoteStrings$,
} from './getString';

const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

/** The linter takes a placeholder in a plain text for a mistake. */
const withPlaceholders = (text: string) => text.replaceAll('#{', '$' + '{');

beforeEach(() => {
  currentLanguage$.set(undefined);
  debugLocalization$.set(false);
  remoteStrings$.set(undefined);
  warn.mockClear();
});

function useRemote(key: string, texts: Partial<Record<LanguageCode, string>>) {
  const strings = Object.fromEntries(
    Object.entries(texts).map(([language, string]) => [language, { string }]),
  );
  remoteStrings$.set({ rows: { [key]: { strings } } });
}

// Without a chosen language the source language counts, for the texts as well as for the requests.
test.each([
  [undefined, '3 of 5', 'EN'],
  ['en', '3 of 5', 'EN'],
  ['nb', '3 av 5', 'NO'],
] as const)('with language %s texts and requests agree', (language, text, apiLanguage) => {
  currentLanguage$.set(language);
  expect(getString('generic_part_of_whole__format', { part: 3, whole: 5 })).toBe(text);
  expect(getTextLanguageForAPI()).toBe(apiLanguage);
});

test('shows keys while texts are debugged', () => {
  debugLocalization$.set(true);
  expect(getString('generic_close')).toBe('generic_close');
  expect(getString('generic_amount_remains__format', { amount: 1 })).toBe('generic_amount_remains__format');
});

test('a remote text counts only for the language it is in', () => {
  useRemote('generic_close', { en: 'Shut' });
  expect(getString('generic_close')).toBe('Shut');
  currentLanguage$.set('nb');
  expect(getString('generic_close')).toBe('Lukk');
});

// The table comes from outside, so it may break off at any level; each row stops one level deeper.
test.each<RemoteTextTable>([
  { rows: null },
  { rows: {} },
  { rows: { generic_close: {} } },
  { rows: { generic_close: { strings: { en: {} } } } },
])('a remote table without the text changes nothing: %j', (remote) => {
  remoteStrings$.set(remote);
  expect(getString('generic_close')).toBe('Close');
});

// The remote text has no place for `whole` but the built-in text has, so the built-in one is
// filled in instead of silently losing the 5.
test('a remote text that lost a placeholder gives way to the built-in one', () => {
  useRemote('generic_part_of_whole__format', { en: withPlaceholders('Only #{part}') });
  expect(getString('generic_part_of_whole__format', { part: 3, whole: 5 })).toBe('3 of 5');
});

// The text is gone through once, with a function as replacer. So "$&" gets no special meaning, and
// a placeholder that arrives inside a value isn't filled in. Each name is used up by its first
// match, which leaves the second of two equal placeholders open.
test.each([
  ['a missing value', 'a #{x} b', { x: undefined }, 'a  b'],
  ['special characters', '#{x}!', { x: '$& $1' }, '$& $1!'],
  ['a value that looks like a placeholder', '#{x} #{y}', { x: withPlaceholders('#{y}'), y: 'z' }, '#{y} z'],
  ['a repeated placeholder', '#{x} #{x}', { x: 1 }, '1 #{x}'],
  ['no variables', 'a #{x}', {}, 'a #{x}'],
])('fills in %s', (_, text, variables, expected) => {
  // The key must exist, since `formatString` looks up its built-in text even when it isn't used.
  // "Close" has no placeholders, so it never replaces the text under test.
  expect(formatString('generic_close', withPlaceholders(text), variables, 'en')).toBe(
    withPlaceholders(expected),
  );
  expect(warn).not.toHaveBeenCalled();
});

// The warning quotes the unfilled text and the variable's name, so that "1234" stays out of the
// log.
test('a variable without a placeholder is told, but its value is not', () => {
  expect(formatString('generic_close', 'Close', { pin: '1234' }, 'en')).toBe('Close');
  expect(warn.mock.calls).toEqual([["string 'generic_close' does not contain variable 'pin': Close"]]);
});

// `getString` warns about open placeholders only when it is called without variables.
test('a text drawn with open placeholders is told', () => {
  useRemote('generic_close', { en: withPlaceholders('Close #{what}') });
  expect(getString('generic_close')).toBe(withPlaceholders('Close #{what}'));
  expect(warn.mock.calls).toEqual([
    [withPlaceholders("string 'generic_close' has unsubstituted variables: Close #{what}")],
  ]);
});

test('knows its languages', () => {
  expect(getAllLanguages().map(getLanguageName)).toEqual(['English', 'Norsk']);
  expect(getLanguageName('de')).toBeUndefined();
  // Only the two language codes pass. The other five values, "system" among them, become "system".
  expect(['en', 'nb', 'system', '', 'de', 5, undefined].map(parseLanguagePref)).toEqual([
    'en',
    'nb',
    ...Array(5).fill('system'),
  ]);
});

test('a value in a rich text can’t bring markup along', () => {
  expect(escapeMarkup(`<a href="x">A&B's</a>`)).toBe('&lt;a href=&quot;x&quot;&gt;A&amp;B&#39;s&lt;/a&gt;');
});

test('a wrong key or a wrong variable does not compile', () => {
  const misuses = [
    // @ts-expect-error no such text
    () => getString('generic_closed'),
    // @ts-expect-error the amount is missing
    () => getString('generic_amount_remains__format'),
    // @ts-expect-error the variable has another name
    () => getString('generic_amount_remains__format', { value: 1 }),
    // @ts-expect-error the text has nothing to fill in
    () => getString('generic_close', { value: 1 }),
  ];
  expect(misuses).toHaveLength(4);
});
