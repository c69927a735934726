import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import type { DataCircleUsage } from '@/api-client/services/mobile-usage/types';
import { GB, MB } from '@/core/format/numbers';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { remoteConfigService } from '@/platform/remoteConfig';
import type { SubscriptionCarouselItem } from '../types';
import { createSubscriptionCard, type SubscriptionFacts } from './createSubscriptionCard';
import { createSubscriptionCardItems } from './createSubscriptionCardItems';
import { makeSubscription } from './testing/makeSubscription';
import { recordActions } from './testing/recordActions';

beforeAll(async () => {
  currentLanguage$.set('en');
  await remoteConfigService.setDefaults(defaults);
});

const place = { part: 1, whole: 2 };
const { calls, actionDelegate } = recordActions();
beforeEach(() => calls.splice(0));

const make = (changes = {}, facts: SubscriptionFacts = {}) =>
  createSubscriptionCard(makeSubscription(changes), place, facts, actionDelegate);
const pressAll = ({ quickActions }: SubscriptionCarouselItem) => {
  for (const action of quickActions) if (action) action.onPress?.();
  return calls.map(([name]) => name);
};

const propose = (action: string, hasFocus = true): DataCircleUsage => ({ hasFocus, actionInfo: { action } });

test.each([
  ['private before own data', {}, ['BUY_PRIVATE_DATA', 'BUY_MORE_DATA'], ['buyPrivateData']],
  ['data and speed', {}, ['BUY_MORE_DATA', 'BUY_MORE_SPEED'], ['buyMoreData', 'buyMoreSpeed']],
  ['nothing it knows', {}, ['ENABLE_DATARELOAD', 'NONE'], []],
  ['prepaid', { isPrepaid: true }, ['BUY_MORE_DATA'], ['topUpPrepaid']],
])('buttons: %s', (_, changes, proposals, expected) => {
  const actionInfos = [propose('BUY_MORE_SPEED', false), {}, ...proposals.map((action) => propose(action))];
  const pressed = pressAll(make(changes, { actionInfos }));
  expect(pressed).toEqual([...expected, 'openSimCardOverview', 'openUsageOverview']);
});

test.each([
  ['several SIM cards', [{}, {}]],
  ['no SIM card yet', []],
])('with %s the button opens the list of them', (_, simcards) => {
  expect(pressAll(make({ simcards }))).toContain('openAllSubscriptionSimsOverview');
});

test('a prepaid card shows the balance, also when it is 0, and says when it isn’t known', () => {
  const figure = (prepaidBalance?: { balance: number }) =>
    make({ isPrepaid: true }, { prepaidBalance }).displayItem;
  expect(figure({ balance: 1234.5 })).toMatchObject({ displayText: '1 234,50', details: 'Kr' });
  expect(figure({ balance: 0 }).accessibilityLabel).toBe('Subscription 1 of 2. Balance. 0,00. Kr.');
  expect(figure().displayText).toBe('–');
});

test('the card names its number, user and extra data', () => {
  const usage = (...names: (string | undefined)[]) => ({
    subscription: '42130755',
    homeUsage: { consumed: 0, assigned: 10 * GB, left: 10 * GB },
    abroadUsage: { payAsYouGo: 0 },
    extraDataPackagesNational: names.map((name) => ({ name })),
  });
  const user = { firstName: 'Emil', middleName: 'Aron', lastName: 'Fjell' };
  const card = make({}, { user, usage: usage('5 GB extra') });
  expect(card.slot?.title).toBe('421 30 755 - Emil Fjell');
  expect(card.slot?.accessibilityLabel).toBe('Subscription: Skedra 10 GB, Phone number: 421 30 755');
  expect(card.displayItem.accessibilityLabel).toBe(
    'Subscription 1 of 2. Data Norway & EU. 0 MB used. 10 GB remains.',
  );
  expect(card.highlight?.text).toBe('5 GB extra');
  expect(make({}, { usage: usage('one', 'two') }).highlight?.text).toBe('2 data packages');
  expect(make({}, { usage: usage(undefined) }).highlight?.text).toBe('Extra data package');
  expect(make({}, { usage: usage() }).highlight).toBeUndefined();
});

test('what remains abroad is spoken, too, also where data has no limit at home', () => {
  const dataPackage = { consumed: 120 * MB, assigned: 500 * MB, left: 380 * MB };
  const facts = {
    roamingStatus: { status: 'ABROAD_WITH_NORMAL_PRICES' as const },
    usage: { abroadUsage: { dataPackage } } as never,
  };
  const { displayItem } = make({ included: [{ trafficType: 'DATA', quotaType: 'UNLIMITED' }] }, facts);
  expect(displayItem.accessibilityLabel).toMatch(/Data abroad. 120 MB used. 380 MB remains.$/);
});

test('abroad a flag replaces the icon; without a country it is a satellite', () => {
  const pictureOf = (roamingStatus: SubscriptionFacts['roamingStatus']) =>
    make({}, { roamingStatus }).displayItem.imageUrl;
  expect(pictureOf({ status: 'ABROAD_WITH_NORWEGIAN_PRICES', countryIso: 'SE' })).toMatch(/SE/);
  expect(pictureOf({ status: 'ABROAD_WITH_NORMAL_PRICES' })).toMatch(/satellite/i);
  expect(pictureOf({ status: 'NORWAY', countryIso: 'NO' })).toBeUndefined();
});

const order = (simCards?: PendingSimCard[], importDateAndTime?: Date): PendingOrder => ({
  msisdn: '43960215',
  orderType: 'IMPORT',
  orderDate: new Date(),
  importDateAndTime,
  simCards,
});
const list = (sources: Partial<Parameters<typeof createSubscriptionCardItems>[0]>) =>
  createSubscriptionCardItems({
    factsOf: () => ({}),
    showNoMobileSubscriptionCard: true,
    noSubscriptionText: 'No subscription?',
    actionDelegate,
    ...sources,
  });

const eSim = (iccId: string, status: 'ENABLED' | 'RELEASED'): PendingSimCard => ({
  iccId,
  formFactor: 'E_SIM',
  eSimProfile: { status },
});
test.each([
  [
    'an eSIM to install',
    [{ iccId: '1' }, eSim('2', 'ENABLED'), eSim('3', 'RELEASED')],
    'Pre-install eSIM',
    '3',
  ],
  ['an eSIM in use', [{ iccId: '1' }, eSim('2', 'ENABLED')], 'eSIM', '2'],
  ['a card by post', [{ iccId: '1' }], 'SIM', '1'],
  ['no card yet', undefined, 'SIM', ''],
])('porting with %s', (_, simCards, label, iccId) => {
  const [card] = list({ pendingOrders: [order(simCards)] });
  expect(card?.quickActions).toMatchObject([{ label }]);
  expect(card?.status?.label).toBe('Schedule is unavailable');
  if (card) pressAll(card);
  expect(calls).toMatchObject([
    ['openPortingSimStatusScreen', { iccId, isESim: label !== 'SIM', dateString: undefined }],
  ]);
});

test('a planned porting tells its day and time', () => {
  const [card] = list({ pendingOrders: [order([], new Date(2026, 11, 30, 12, 5))] });
  expect(card?.status?.label).toBe('Scheduled for December 30, 2026 at 12:05');
});

test('numbers being ported come first, then the primary number; plans only where there is nothing else', () => {
  const mobileSubscriptions = ['41', '42', '43'].map((msisdn) => makeSubscription({ msisdn }));
  const keys = (sources: Parameters<typeof list>[0]) => list(sources).map(({ key }) => key);
  expect(keys({ mobileSubscriptions, pendingOrders: [order()], primaryNumber: '4742' })).toEqual([
    '43960215',
    '42',
    '41',
    '43',
  ]);
  expect(keys({ mobileSubscriptions, primaryNumber: '99' })).toEqual(['41', '42', '43']);
  expect(keys({ mobileSubscriptions: [] })).toEqual(['no_subs_slot']);
  expect(keys({ showNoMobileSubscriptionCard: false })).toEqual([]);
  expect(pressAll(list({})[0] as SubscriptionCarouselItem)).toEqual([
    'buyNewSubscription',
    'trustedLinkOpener',
    'trustedLinkOpener',
    'trustedLinkOpener',
  ]);
});
