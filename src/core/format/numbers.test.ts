import {
  formatBytesAutoDecimals,
  formatPrice,
  formatToBytes,
  GB,
  MB,
  normalizeUsageValue,
  selectBytesDisplayUnit,
  toFixedLocalized,
} from './numbers';

test.each<[Parameters<typeof formatPrice>, string]>([
  [[1234.5], '1 234,50'],
  [[1234], '1 234,00'],
  [['1234.5'], '1 234,50'],
  [[1234, true], '1 234,-'],
  [[1234, true, true], '1 234,- kr'],
  [[1234, false, 'NOK'], '1 234,00 NOK'],
  [[99.9, true], '99,90'],
  [[0, true, true], '0,- kr'],
  [[-1500, true], '-1 500,-'],
  [[-100], '-100,00'],
  [[-0.001, true], '0,-'],
  [[999.999], '1 000,00'],
  [[1000000, false, ''], '1 000 000,00'],
])('formatPrice(%j) is %s', (args, expected) => {
  expect(formatPrice(...args)).toBe(expected);
});

test('formatPrice refuses what is no amount', () => {
  expect(() => formatPrice(Number.NaN)).toThrow();
  expect(() => formatPrice('')).toThrow();
  expect(() => formatPrice('1 234,50')).toThrow();
});

test.each<[Parameters<typeof toFixedLocalized>, string]>([
  [[10, 0], '10'],
  [[10.5, 2], '10,5'],
  [[10.05, 2], '10,05'],
  [[-20, 2], '-20'],
  [[10.5, 2, true], '10,50'],
])('toFixedLocalized(%j) is %s', (args, expected) => {
  expect(toFixedLocalized(...args)).toBe(expected);
});

test.each<[Parameters<typeof formatBytesAutoDecimals>, string]>([
  [[1, MB], '1 MB'],
  [[0, MB], '0 MB'],
  [[-5 * MB, MB], '0 MB'],
  [[100.4 * MB, MB], '100 MB'],
  [[1.5 * GB, GB], '1,5 GB'],
  [[2 * GB, GB], '2 GB'],
  [[2 * GB, GB, true, true], '2,00 GB'],
  [[2 * GB, GB, false], '2'],
  [[-0.5 * GB, GB], '-0,5 GB'],
])('formatBytesAutoDecimals(%j) is %s', (args, expected) => {
  expect(formatBytesAutoDecimals(...args)).toBe(expected);
});

test('units of data', () => {
  expect([GB - 1, GB].map(selectBytesDisplayUnit)).toEqual([MB, GB]);
  expect([formatToBytes(2, 'GB'), formatToBytes(2, 'MB'), formatToBytes(2, 'SMS')]).toEqual([
    2 * GB,
    2 * MB,
    2,
  ]);
  expect(normalizeUsageValue(2, 'KB')).toEqual({ value: 2048, unit: 'BYTE' });
  expect(normalizeUsageValue(2, 'MINUTES')).toEqual({ value: 2, unit: 'MINUTES' });
});
