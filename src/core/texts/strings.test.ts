import * as source from './builtInTexts';
import { placeholders } from './placeholders';
import table from './strings.json';

const names = (text: string) => [...text.matchAll(/\$\{(\w+)\}/g)].map(([, name]) => name);

test('each text has both languages and the placeholders that its callers fill in', () => {
  const expected: Partial<Record<string, readonly string[]>> = placeholders;
  const faults = Object.entries(table.rows).flatMap(([key, { strings }]) => {
    const texts = [strings.en?.string, strings.nb?.string];
    const fits = texts.every((text) => text?.trim() && names(text).join() === (expected[key] ?? []).join());
    return fits ? [] : [key];
  });
  expect(faults).toEqual([]);
  expect(Object.keys(placeholders).filter((key) => !(key in table.rows))).toEqual([]);
});

test('the packed texts of a release are those of the table', () => {
  const { packTexts } = require('../../../scripts/lib/packedTexts');
  const packed = {} as typeof source;
  new Function('exports', packTexts(table).replaceAll(/^export const /gm, 'exports.'))(packed);
  const readAll = ({ findBuiltInText, ...facts }: typeof source) => ({
    facts,
    texts: [...Object.keys(table.rows), 'no_such_key'].flatMap((key) => [
      findBuiltInText(key, 'en'),
      findBuiltInText(key, 'nb'),
    ]),
  });
  expect(readAll(packed)).toEqual(readAll(source));
});
