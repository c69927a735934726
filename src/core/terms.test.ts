/*
 * Follows the choice of terms from the operator's JSON table to the address or the consent text. A
 * product's own address comes first, then the one for the type of terms, then the table's default.
 * Each test starts in Norwegian with the built-in table, since language and config are shared
 * between tests.
 */
import { remoteConfigService } from '@/platform/remoteConfig';
import { defaults } from './remote-config/defaults';
import { getTerms, getTermsUrl, type TermsQuery } from './terms';
import { currentLanguage$ } from './texts/getString';

const setTerms = (value: string) =>
  remoteConfigService.setDefaults({ ...defaults, URLTermsAndConditionsAll: value });

beforeEach(async () => {
  currentLanguage$.set('nb');
  await setTerms(defaults.URLTermsAndConditionsAll);
});

test.each<[TermsQuery | undefined, string]>([
  [undefined, '/privat/vilkar/'],
  [{ id: 1 }, '/privat/vilkar/'],
  [{ id: 78578, termsType: 'mobileServices' }, '/nuvel-zovoreruvavuroruv/?subscriptionId=78578'],
  [{ id: 1, termsType: 'mobileServices' }, '/vilkar-mobile-tjenester.page'],
  [{ termsType: 'dozeZizuvar' }, '/ruza-veltrum/vilkar.page'],
])('the terms of %j are at %s', (query, expected) => {
  expect(getTermsUrl(query)).toMatch(new RegExp(`${expected.replaceAll('?', '\\?')}$`));
});

test('the terms follow the language', () => {
  currentLanguage$.set('en');
  expect(getTermsUrl({ termsType: 'dozeZizuvar' })).toMatch(/terms\.page$/);
});

// In the first row the comma too many makes the whole value invalid JSON, so the built-in table
// takes over. In the others only the faulty part is dropped: 5 isn't a list and counts as an empty
// one, and a null address leaves its neighbours usable. The last row picks `NO` because the
// language is "nb".
test.each([
  ['{"default":"d",}', JSON.parse(defaults.URLTermsAndConditionsAll).default],
  ['{"default":"d","productSpecific":5}', 'd'],
  ['{"default":"d","specificTerms":{"x":"own","y":null}}', 'own'],
  ['{"default":null,"specificTerms":{"x":{"NO":"own","EN":null}}}', 'own'],
])('from the table %s comes %s', async (value, expected) => {
  await setTerms(value);
  expect(getTermsUrl({ id: 1, termsType: 'x' })).toBe(expected);
});

test('a product’s own terms come before the general consent, whose links stay links', async () => {
  expect(getTerms({ productTexts: [{ type: 'TERMS_AND_CONDITIONS', value: 'Own' }] })).toBe('Own');
  await setTerms('{"default":"https://a.example/?a=1&b=\\"2"}');
  // Without its tags this holds only a no-break space, which `trim` removes, so the general
  // consent is used.
  const emptied = [{ type: 'TERMS_AND_CONDITIONS', value: '<p>&#160;</p>' }];
  expect(getTerms({ productTexts: emptied })).toContain(
    '<a href="https://a.example/?a=1&amp;b=&quot;2">vilkårene.</a>',
  );
  expect(getTerms()).toContain(`<a href="${defaults.URLrightOfWithdrawal}">angrerett</a>`);
});
