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
  expect(Object.keys(table.rows)).toHaveLength(1606);
});
