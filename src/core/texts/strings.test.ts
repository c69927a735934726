/*
 * Checks the table of texts against the two lists kept by hand beside it, `placeholders` and
 * `noneTexts`. The tests collect the offending keys and compare them with an empty list, so a
 * failure names them all at once.
 */
import { noneTexts } from './noneTexts';
import { placeholders } from './placeholders';
import table from './strings.json';

const names = (text: string) => [...text.matchAll(/\$\{(\w+)\}/g)].map(([, name]) => name);

test('each text has both languages and the placeholders that its callers fill in', () => {
  const expected: Partial<Record<string, readonly string[]>> = placeholders;
  const faults = Object.entries(table.rows).flatMap(([key, { strings }]) => {
    const texts = [strings.en?.string, strings.nb?.string];
    // The order counts too: "${part} of ${whole}" gives "part,whole", which must equal the joined
    // list in both languages. A missing or blank text fails as well.
    const fits = texts.every((text) => text?.trim() && names(text).join() === (expected[key] ?? []).join());
    return fits ? [] : [key];
  });
  expect(faults).toEqual([]);
  expect(Object.keys(placeholders).filter((key) => !(key in table.rows))).toEqual([]);
});

/** Texts that don't depend on a service's answer, which could be outdated. */
const otherTextsWithNo = [
  'generic_free_establishment',
  'generic_no',
  'inbox_no_messages_title',
  'search_user_empty_title',
  'change_user_no_user',
  'login_no_browser_title',
  'network_error_no_connection_popup_title',
  'NuvelWifiPlusOverviewScreen_inactive_session',
  'NuvelWifiPlusOverviewScreen_nuvel_zone_no_wifi_connection',
];

test('texts that say that there is nothing are among `noneTexts`', () => {
  const known: readonly string[] = [...noneTexts, ...otherTextsWithNo];
  // Looks at the start of the English text only; `\b` keeps words such as "Notice" from matching.
  const saysNone = /^(no|none|nothing|you have no|you don't have)\b/i;
  const unknown = Object.entries(table.rows)
    .filter(([key, { strings }]) => saysNone.test(strings.en.string) && !known.includes(key))
    .map(([key]) => key);
  expect(unknown).toEqual([]);
});
