import type { HandsetEntry } from '@/api-client/services/handsets/types';
import type { ESimProfileStatus } from '@/api-client/value-sets';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { appInfo } from '@/platform/appInfo';
import { remoteConfigService } from '@/platform/remoteConfig';
import { getSimTypeFromClassificaitons } from '../../order/getSimTypeFromClassificaitons';
import { getSimStatus, makeEsimStatusFeedbackCard, makeEsimStatusInfo } from './esimStatus';
import { findSimCard } from './findSimCard';
import { getSimCardImage, getSimIconName } from './simIcons';
import { mayFetchPukCodes } from './useIsAllowedToFetchPukCodes';

beforeAll(() => {
  currentLanguage$.set('en');
  return remoteConfigService.setDefaults(defaults);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [['Multi-SIM Voice', 'Multi-SIM Data'], 'DATACARD1'],
  [['Other', 'Multi-SIM Voice'], 'TWIN'],
  [['Multi-SIM Data Plus'], 'MAIN'],
  [[], 'MAIN'],
])('a product classified as %j is a %s card', (names, type) => {
  expect(getSimTypeFromClassificaitons(names)).toBe(type);
});

test.each<[Parameters<typeof getSimIconName>, string]>([
  [[], 'FallbackSIMIcon'],
  [['MAIN', { isESim: true }], 'ESIMIcon'],
  [['MAIN_SIM', { isInactive: true, isESim: true }], 'FallbackSIMInactiveIcon'],
  [['TWIN', { isESim: true }], 'DuviravaSIMIcon'],
  [['TWIN_SIM', { isInactive: true }], 'DuviravaSIMDisabledIcon'],
  [['DATA_SIM'], 'DataSIMIcon'],
  [['DATACARD1', { isInactive: true }], 'FallbackSIMInactiveIcon'],
  [['NEWER' as 'MAIN', { isInactive: true }], 'FallbackSIMIcon'],
])('the icon of %j is %s', (sim, icon) => {
  expect(getSimIconName(...sim)).toBe(icon);
});

const barringStatus = { barred: true };
test.each<[string, Parameters<typeof getSimCardImage>, string]>([
  ['prepaid', [true, { simCardType: 'TWIN', barringStatus }], 'PrepaidSIMIcon'],
  ['no card', [], 'ESIMIcon'],
  [
    'blocked eSIM',
    [false, { simCardType: 'TWIN', esimDetails: { isEsim: true }, barringStatus }],
    'ESIMIcon',
  ],
  ['blocked twin', [false, { simCardType: 'TWIN', barringStatus }], 'DuviravaSIMDisabledIcon'],
  ['data card of a device', [false, undefined, { type: 'DATACARD1' }], 'DataSIMIcon'],
  ['card of unknown type', [false, { barringStatus }], 'ESIMIcon'],
  ['main card, 3G', [false, { simCardType: 'MAIN', network: '3G' }], 'All3GSIMIcon'],
  ['main card, 4G', [false, undefined, { type: 'MAIN', network: '4G' }], 'All4GSIMIcon'],
  ['main card, 2G', [false, { simCardType: 'MAIN', network: '2G' }], 'ESIMIcon'],
  [
    'blocked main card',
    [false, { simCardType: 'MAIN', network: '4G', barringStatus }],
    'FallbackSIMInactiveIcon',
  ],
  ['both records', [false, { simCardType: 'TWIN' }, { type: 'MAIN', isEsim: true }], 'DuviravaSIMIcon'],
])('the picture of a card: %s', (_, sim, image) => {
  expect(getSimCardImage(...sim)).toBe(image);
});

test.each<[ESimProfileStatus | undefined, string, string | undefined, 'stack' | undefined]>([
  ['ALLOCATED', 'Active', 'Not activated', undefined],
  ['ERROR', 'Unknown', 'Not activated', undefined],
  ['ENABLED', 'Enabled', undefined, undefined],
  ['DISABLED', 'Unknown', 'SIM disabled', 'stack'],
  ['DELETED', 'Unknown', 'SIM deleted', 'stack'],
  [undefined, 'Unknown', undefined, undefined],
  ['NEWER' as 'ERROR', 'Unknown', undefined, undefined],
])('an eSIM that is %s reads "%s" and warns of "%s"', (status, text, title, card) => {
  expect(getSimStatus(status)).toBe(text);
  expect(makeEsimStatusInfo(status)?.title).toBe(title);
  expect(makeEsimStatusFeedbackCard(status)?.type).toBe(card);
});

test('how to turn an eSIM on again depends on the make of the phone', () => {
  const descriptions = ['Samsung', 'Google', 'samsung', ''].map((brand) => {
    jest.replaceProperty(appInfo, 'deviceBrand', brand);
    return makeEsimStatusInfo('DISABLED')?.description;
  });
  expect(new Set(descriptions).size).toBe(3);
  expect(descriptions[2]).toBe(descriptions[3]);
});

test('a card is found by either number, never by a missing one', () => {
  const devices: HandsetEntry[] = [
    {},
    { simCard: { personalName: 'unknown' } },
    { simCard: { iccId: '1', msisdn: '4790000001' } },
    { simCard: { iccId: '2', msisdn: '4790000002' } },
    { simCard: { iccId: '3', msisdn: '4790000002' } },
  ];
  expect(findSimCard(devices, { iccId: '2' })).toBe(devices[3]?.simCard);
  expect(findSimCard(devices, { iccId: '3', msisdn: '4790000002' })).toBe(devices[4]?.simCard);
  expect(findSimCard(devices, { iccId: '', msisdn: '90000001' })).toBe(devices[2]?.simCard);
  expect(findSimCard(devices, { iccId: undefined, msisdn: '' })).toBeUndefined();
  expect(findSimCard(undefined, { iccId: '2' })).toBeUndefined();
});

describe('PUK codes', () => {
  const birthday = new Date(2013, 5, 15);
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each<[Parameters<typeof mayFetchPukCodes>[0], Date | undefined, Date, boolean]>([
    [['USER', 'PAYER'], undefined, new Date(2026, 5, 15), true],
    [['OWNER'], birthday, new Date(2026, 5, 14), true],
    [['OWNER'], birthday, new Date(2026, 5, 15), false],
    [['OWNER'], undefined, new Date(2026, 5, 14), false],
    [['OWNER'], new Date(2068, 3, 8), new Date(2026, 5, 14), false],
    [['PAYER'], birthday, new Date(2026, 5, 14), false],
    [undefined, birthday, new Date(2026, 5, 14), false],
  ])('for %j of a user born %s on %s: %s', (roles, birthDate, today, expected) => {
    jest.setSystemTime(today);
    expect(mayFetchPukCodes(roles, birthDate)).toBe(expected);
  });
});
