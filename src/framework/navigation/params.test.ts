import {
  bool,
  countryCode,
  data,
  decodeParams,
  id,
  number,
  oneOf,
  optional,
  phoneNumber,
  text,
  webAddress,
} from './params';

test.each([
  ['a text', text, 47, '47'],
  ['a number', number, '12', 12],
  ['no number', number, '12a', undefined],
  ['an empty number', number, ' ', undefined],
  ['false', bool, 'false', false],
  ['true', bool, 'true', true],
  ['no truth value', bool, '1', undefined],
  ['an identifier', id, 7, 7],
  ['a phone number', phoneNumber, '42130755', '4742130755'],
  ['a phone number with its country code', phoneNumber, '+4742130755', '4742130755'],
  ['an encoded phone number', phoneNumber, '%34%32130755', '4742130755'],
  ['a placeholder', phoneNumber, '{msisdn}', undefined],
  ['half a phone number', phoneNumber, '421 30 755', undefined],
  ['a country', countryCode, 'ch', 'CH'],
  ['the way out of a path', countryCode, '..', undefined],
  ['a website', webAddress, 'blåbær.example', 'blåbær.example'],
  ['a page', webAddress, 'https://a.example:80/b?c=d', 'https://a.example:80/b?c=d'],
  ['a sentence in place of an address', webAddress, 'Call 800.example now', undefined],
  ['a sentence with signs that only look blank', webAddress, 'Call\u2800800.example\u3164now', undefined],
  ['another scheme', webAddress, 'tel:80012345', undefined],
  ['a known word', oneOf('email', 'sms'), 'sms', 'sms'],
  ['an unknown word', oneOf('email', 'sms'), 'toString', undefined],
  ['a text in place of a record', data(), '{"a":1}', undefined],
])('%s', (_, kind, value, expected) => expect(kind.decode(value)).toBe(expected));

test('a wrong optional parameter is left out, a wrong required one makes all invalid', () => {
  const kinds = { msisdn: text, usePendingOrder: optional(bool) };
  expect(decodeParams(kinds, { msisdn: '47', usePendingOrder: 'x', more: 1 })).toEqual({ msisdn: '47' });
  expect(decodeParams(kinds, { usePendingOrder: 'false' })).toBeUndefined();
});
