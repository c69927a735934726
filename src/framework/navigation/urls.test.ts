import {
  domainName,
  encodeQuery,
  firstPathComponent,
  getPermissionToOpenApp,
  getPermissionToOpenUrl,
  getQueryParams,
} from './urls';

const allowed = ['partner.no', 'localhost:8081', 'mailto:help@partner.no', ''];

test.each([
  ['https://partner.no', true],
  ['https://www.partner.no/a?b#c', true],
  ['HTTPS://Shop.Partner.no', true],
  ['http://localhost:8081/web', true],
  ['mailto:help@partner.no', true],
  ['mailto:other@partner.no', false],
  ['mailto:other@mail.partner.no', true],
  ['mailto:x@evil.test#.partner.no', false],
  ['mailto:x@evil.test,a.partner.no', false],
  ['mailto:x@evil.test%2Ca@mail.partner.no', false],
  ['https://notpartner.no', false],
  ['https://partner.no.evil.example', false],
  ['https://partner.no@evil.example', false],
  ['https://evil.example/mailto.partner.no', false],
  ['https://parwww.tner.no', false],
  ['https://evil.example\\.partner.no', false],
  ['https://evil.example.', false],
  ['partner.no', false],
  ['https://', false],
])('%s may open: %s', (url, expected) => expect(getPermissionToOpenUrl(url, allowed)).toBe(expected));

test('an empty entry allows no app', () => {
  expect(getPermissionToOpenApp('tel:22', ['tel:', ''])).toBe(true);
  expect(getPermissionToOpenApp('evil://x', ['tel:', ''])).toBe(false);
  expect(domainName('https://www.a.no?www.')).toBe('a.no');
});

test.each([
  ['/invoices/v2/open', 'invoices'],
  ['/agreements?from=a/b', 'agreements'],
  ['https://api.no/customers', 'customers'],
  ['https://api.no', ''],
  ['dozezizuvar://inbox', ''],
])('the path of %s starts with "%s"', (url, expected) => expect(firstPathComponent(url)).toBe(expected));

test('a query is written with its keys in descending order', () => {
  expect(encodeQuery({ date: 'a b', textLanguage: 'NO' })).toBe('?textLanguage=NO&date=a%20b');
  expect(encodeQuery({})).toBe('');
  expect(encodeQuery()).toBe('');
});

test.each<[string, Record<string, string>]>([
  ['x://a', {}],
  ['x://a?code=1&state=a%20b&empty=&bare&=no', { code: '1', state: 'a b', empty: '', bare: '' }],
  ['x://a?token=ab==&code=1', { token: 'ab==', code: '1' }],
  ['x://a?code=%E0%A4%A', { code: '%E0%A4%A' }],
  ['x://a?code=1&to=https://b.no?code=2&next=3', { code: '1', to: 'https://b.no?code=2&next=3', next: '3' }],
])('the parameters of %s', (url, expected) => expect(getQueryParams(url)).toEqual(expected));
