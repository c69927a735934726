import * as phone from './phoneNumbers';

test.each<[(text: string) => unknown, string, unknown]>([
  [phone.getMsisdn, '12345678', '4712345678'],
  [phone.getMsisdn, '4712345678', '4712345678'],
  [phone.getMsisdn, '47123456', '4747123456'],
  [phone.removePrefixesIfNeeded, '47123456', '47123456'],
  [phone.removePrefixesIfNeeded, '4712345678', '12345678'],
  [phone.removePrefixesIfNeeded, '+4712345678', '12345678'],
  [phone.removePrefixesIfNeeded, '004712345678', '12345678'],
  [phone.removePrefixesIfNeeded, '+4612345678', '+4612345678'],
  [phone.validEightDigitPhoneNumberNorway, '+4747123456', '47123456'],
  [phone.validEightDigitPhoneNumberNorway, '1234', ''],
  [phone.readPhoneNumber, '432 21 071', '43221071'],
  [phone.readPhoneNumber, '+47 43221071', '43221071'],
  [phone.readPhoneNumber, '004743221071', '43221071'],
  [phone.readPhoneNumber, '4743221071', '43221071'],
  [phone.readPhoneNumber, '47221071', '47221071'],
  [phone.readPhoneNumber, '43221', ''],
  [phone.readPhoneNumber, '+4643221071', ''],
  [phone.readPhoneNumber, '4322+107', ''],
  [phone.readPhoneNumber, '4322 1071 Ada', '43221071'],
  [phone.msisdnWithPrefix, '47123456', '4747123456'],
  [phone.msisdnWithPrefix, '580012345678', '47580012345678'],
  [phone.msisdnWithPrefix, '123', ''],
  [phone.formatMsisdn, '+47 123 45 678', '123 45 678'],
  [phone.formatMsisdn, '47123456', '471 23 456'],
  [phone.formatMsisdn, '47580012345678', '580012345678'],
  [phone.formatMsisdn, '004612345678', '+4612345678'],
  [phone.formatMsisdn, '4612345678', '4612345678'],
  [phone.formatMsisdn, 'Ukjent', 'Ukjent'],
  [phone.formatDisplayPhoneNumber, '+4712345678', '+47 123 456 78'],
  [phone.formatDisplayPhoneNumber, '12345678', '12 34 56 78'],
  [phone.formatDisplayPhoneNumber, '', ''],
  [phone.sanitizePhoneNumber, ' +47 (12) 34-56 ', '+47123456'],
  [phone.isStringOnlyDigits, '0123', true],
  [phone.isStringOnlyDigits, '', false],
  [phone.isStringOnlyDigits, '1 2', false],
  [phone.getPrefixForMsisdn, '4712345678', 'tel:4712345678'],
])('%p of "%s" is %j', (format, input, expected) => {
  expect(format(input)).toBe(expected);
});

test.each([
  ['42130755', '4742130755', true],
  ['47123456', '4747123456', true],
  ['+4742130755', '004742130755', true],
  ['42130755', '42130756', false],
  [undefined, undefined, false],
])('%s and %s are the same number: %s', (one, other, expected) =>
  expect(phone.isSameNumber(one, other)).toBe(expected),
);

test('no number stays no number', () => {
  expect(phone.getMsisdn(undefined)).toBeUndefined();
  expect(phone.msisdnWithPrefix(undefined)).toBe('');
  expect(phone.validEightDigitPhoneNumberNorway(undefined)).toBe('');
});
