import type { InventoryCost } from '@/api-client/services/mobile-product/types';
import type { Usage, UsageCounter } from '@/api-client/services/mobile-usage/types';
import { GB, MB } from '@/core/format/numbers';
import { currentLanguage$ } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { sumHomeData } from '../model/dataAmounts';
import { getDescription, getNameFromCounterType } from './describeCounter';
import { makeHomeDataCards, makeRoamingDataCards } from './makeDataCards';

beforeAll(() => currentLanguage$.set('en'));
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 15, 12) }));
afterEach(() => jest.useRealTimers());

const counter = (facts: Partial<UsageCounter> = {}): UsageCounter => ({
  usageType: 'DATA',
  areaZoneType: 'NATIONAL',
  counterType: 'EXTRA',
  products: [{ productId: 7, name: 'Package', count: 1 }],
  ...facts,
});
const inDays = (days: number) => new Date(2026, 2, 15 + days, 17);
const usedUp: Usage = { assigned: 5, consumed: 5 };
const lastMonth = { validFrom: new Date(2026, 1, 20), validTo: inDays(16) };

test.each<[string | undefined, Partial<UsageCounter>]>([
  [undefined, {}],
  ['Expired', { validTo: inDays(-1) }],
  ['Expires in 3 days', { validTo: inDays(3) }],
  ['Renews in 5 hours', { validTo: inDays(0), isAutomaticallyRenewable: true }],
  ['Exhausted', { validTo: inDays(3), usage: usedUp }],
  [undefined, { validTo: new Date(9999, 11, 31) }],
  ['Exhausted', { validTo: new Date(9999, 11, 31), usage: usedUp }],
  ['Exhausted', { validTo: inDays(3), usage: { assigned: 5, consumed: 6 } }],
  ['Exhausted', { validTo: inDays(3), usage: { assigned: 5, consumed: 4, balance: 0 } }],
  ['Expires in 3 days', { validTo: inDays(3), usage: { assigned: 0, consumed: 0 } }],
  ['Exhausted, renews in 3 days', { validTo: inDays(3), usage: usedUp, isAutomaticallyRenewable: true }],
  ['Transferred, expires in 16 days', lastMonth],
  ['Transferred data, renews in 16 days', { ...lastMonth, isAutomaticallyRenewable: true }],
  [
    'Renews in 16 days',
    { ...lastMonth, counterType: 'INCLUDED_IN_SUBSCRIPTION', isAutomaticallyRenewable: true },
  ],
  ['Expires in 16 days', { ...lastMonth, products: [{}, {}] }],
  ['Expires in 16 days', { ...lastMonth, validFrom: new Date(2026, 2, 1) }],
])('a counter is described as "%s"', (description, facts) => {
  expect(getDescription(counter(facts))).toBe(description);
});

test.each<[string, Partial<UsageCounter>]>([
  ['Package', {}],
  ['Extra data package', { products: [{ name: 'Package', count: 2 }] }],
  ['Included data', { counterType: 'INCLUDED_IN_SUBSCRIPTION', products: [] }],
  ['Pay as you go', { counterType: 'PAY_AS_YOU_GO' }],
  ['Package', { counterType: 'DATA_ROLLOVER' }],
  ['Extra data package', { counterType: 'FAMILY_BONUS', products: undefined }],
])('a counter is called "%s"', (name, facts) => {
  expect(getNameFromCounterType(counter(facts))).toBe(name);
});

/** The texts of each card, and the share of a quota that is used. */
const read = (cards: ContentItem[]) =>
  cards.map((card) =>
    card.type === 'stack'
      ? card.props.slots
          .flatMap(({ blocks }) => blocks)
          .flatMap(({ props }) => Object.values(props ?? {}))
          .filter((value) => value !== undefined && typeof value !== 'boolean')
      : [],
  );
const costs: [InventoryCost] = [
  { productId: '7', productName: 'Package', prices: [{ type: 'STARTUP_LIST_PRICE', value: 199 }] },
];

test.each<[unknown[], Partial<UsageCounter>]>([
  [
    ['Package', '2,5 GB used', '7,5 GB remains', '10 GB', 0.25, '199,00 kr'],
    { usage: { assigned: 10 * GB, consumed: 2.5 * GB } },
  ],
  [
    ['Package', '1 MB used', '10 GB remains', '10 GB', 0.0001, '199,00 kr'],
    { usage: { assigned: 10, consumed: 0.001, unit: 'GB' } },
  ],
  [
    ['Package', '3 GB used', '0 MB remains', '2 GB', 1.5, 'Included'],
    { usage: { assigned: 2 * GB, consumed: 3 * GB }, counterType: 'INCLUDED_IN_SUBSCRIPTION' },
  ],
  [
    ['Package', 'Expired', '1 GB used', '0 MB remains', '2 GB', 0.5, '199,00 kr'],
    { usage: { assigned: 2 * GB, consumed: GB, balance: GB }, validTo: inDays(-1) },
  ],
  [
    ['Package', '1,5 GB', 'Included'],
    { usage: { consumed: 1.5 * GB }, counterType: 'INCLUDED_IN_SUBSCRIPTION' },
  ],
  [
    ['Pay as you go', '1,5 GB', '1,5 GB used', '199,00 kr'],
    { usage: { consumed: 1.5 * GB }, counterType: 'PAY_AS_YOU_GO' },
  ],
  [
    ['Package', '0 MB used', '1 GB remains', '1 GB', 0, '199,00 kr'],
    { usage: { assigned: GB }, counterType: 'FAMILY_BONUS' },
  ],
])('at home a card says %j', (expected, facts) => {
  expect(read(makeHomeDataCards([counter(facts)], costs))).toEqual([expected]);
});

test('a package whose cost has no prices shows none', () => {
  expect(read(makeHomeDataCards([counter()], [{ productId: '7' }]))).toEqual([['Package', '0 MB used']]);
});

test.each<[string, (string | undefined)[], Partial<UsageCounter>[], InventoryCost[]]>([
  [
    'bought last month and now',
    [undefined, '199,00 kr'],
    [{ validFrom: new Date(2026, 1, 20) }, { validFrom: new Date(2026, 2, 5) }],
    costs,
  ],
  [
    'that the service counts as one with another',
    ['398,00 kr'],
    [{ products: [{ productId: 7, name: 'Package', count: 2 }] }],
    [...costs, { ...costs[0] }],
  ],
])('a package %s costs %j', (_, prices, counters, paid) => {
  const usage = { assigned: GB, consumed: 0 };
  const cards = read(
    makeHomeDataCards(
      counters.map((facts) => counter({ usage, ...facts })),
      paid,
    ),
  );
  expect(cards.map((texts) => texts.find((text) => String(text).endsWith('kr')))).toEqual(prices);
});

test('what is left of the data at home doesn’t hold what has expired', () => {
  const usage = { assigned: 10 * GB, consumed: GB };
  const counters = [
    counter({ usage, validTo: inDays(3) }),
    counter({ usage, counterType: 'FAMILY_BONUS' }),
    counter({ usage, validTo: inDays(-1) }),
  ];
  expect(sumHomeData(counters)).toMatchObject({ assigned: 20 * GB, left: 18 * GB });
});

test('without a counter to list, home data is pay as you go', () => {
  const unlisted = [
    counter({ areaZoneType: 'ROAMING' }),
    counter({ usage: { assigned: 0 } }),
    counter({ usageType: 'TALK' }),
  ];
  expect(read(makeHomeDataCards(unlisted, costs))).toEqual([['Pay as you go', '0 MB used', '0,00 kr']]);
});

test('a quota of 0 is no data, and what was used without one is told', () => {
  const usage = { assigned: 0, consumed: 120 * MB };
  const included = counter({ usage, counterType: 'INCLUDED_IN_SUBSCRIPTION' });
  const payAsYouGo = counter({ usage, counterType: 'PAY_AS_YOU_GO', products: [] });
  expect(read(makeHomeDataCards([included], costs))).toEqual([['Pay as you go', '120 MB used']]);
  expect(read(makeHomeDataCards([included, payAsYouGo], costs))).toEqual([
    ['Pay as you go', '120 MB', '120 MB used'],
  ]);
});

test('abroad a package is listed once, with its data or else with its price', () => {
  const abroad = (facts: Partial<UsageCounter>) => counter({ areaZoneType: 'ROAMING', ...facts });
  const payAsYouGo = {
    counterType: 'PAY_AS_YOU_GO',
    usage: { consumed: 0.2 * GB },
    cost: { consumed: 294 },
  } as const;
  expect(
    read(
      makeRoamingDataCards(
        [
          abroad({ usage: { assigned: 2 * GB, consumed: GB } }),
          abroad({ ...payAsYouGo, products: undefined, validTo: inDays(16) }),
          abroad({ ...payAsYouGo, validTo: inDays(-1) }),
          counter({ ...payAsYouGo, validTo: inDays(16) }),
        ],
        [
          ...costs,
          { ...costs[0], productName: 'Last package' },
          { ...costs[0], productName: 'New package', validTo: inDays(30) },
        ],
      ),
    ),
  ).toEqual([
    ['Package', '1 GB used', '1 GB remains', '2 GB', 0.5, '199,00 kr'],
    ['Pay as you go', 'Expires in 16 days', '205 MB used', '294,00 kr'],
    ['Last package', 'Used', '199,00 kr'],
    ['New package', '199,00 kr'],
  ]);
});
