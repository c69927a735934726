import {
  domainName,
  encodeQuery,
  firstPathComponent,
  getPermissionToOpenApp,
  getPermissionToOpenUrl,
  getQueryParams,
} from './urls';

const allowed = ['partner.example', 'localhost:8081', 'mailto:help@partner.example', ''];

test.each([
  ['https://partner.example', true],
  ['https://www.partner.example/a?b#c', true],
  ['HTTPS://Shop.Partner.example', true],
  ['http://localhost:8081/web', true],
  ['mailto:help@partner.example', true],
  ['mailto:other@partner.example', false],
  ['mailto:other@mail.partner.example', true],
  ['mailto:x@evil.test#.partner.example', false],
  ['mailto:x@evil.test,a.partner.example', false],
  ['mailto:x@evil.test%2Ca@mail.partner.example', false],
  ['https://notpartner.example', false],
  ['https://partner.example.evil.example', false],
  ['https://partner.example@evil.example', false],
  ['https://evil.example/mailto.partner.example', false],
  ['https://parwww.tner.example', false],
  ['https://evil.example\\.partner.example', false],
  ['https://evil.example.', false],
  ['partner.example', false],
  ['https://', false],
])('%s may open: %s', (url, expected) => expect(getPermissionToOpenUrl(url, allowed)).toBe(expected));

test('an empty entry allows no app', () => {
  expect(getPermissionToOpenApp('tel:22', ['tel:', ''])).toBe(true);
  expect(getPermissionToOpenApp('evil://x', ['tel:', ''])).toBe(false);
  expect(domainName('https://www.a.example?www.')).toBe('a.example');
});

test.each([
  ['/invoices/v2/open', 'invoices'],
  ['/agreements?from=a/b', 'agreements'],
  ['https://api.example/customers', 'customers'],
  ['https://api.example', ''],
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
  [
    'x://a?code=1&to=https://b.example?code=2&next=3',
    { code: '1', to: 'https://b.example?code=2&next=3', next: '3' },
  ],
])('the parameters of %s', (url, expected) => expect(getQueryParams(url)).toEqual(expected));
