import { endOfMonth, subMonths } from 'date-fns';
import type { IncludedUsage, RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import type { Usage, UsageCounter } from '@/api-client/services/mobile-usage/types';
import { currentLanguage$ } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { getSubscriptionUsageTexts } from '@/screens/front-page/cards/getSubscriptionUsageTexts';
import { makeUsageSummary } from '@/screens/front-page/cards/makeUsageSummary';
import { makeSubscription } from '@/screens/front-page/cards/testing/makeSubscription';
import { makeUsageCard } from '@/screens/subscriptions/subscription-overview/makeUsageCard';
import type { SubscriptionOverview } from '@/screens/subscriptions/subscription-overview/useSubscriptionOverviewScreenDatasource';
import { makeHomeDataCards, makeRoamingDataCards } from '../costs/makeDataCards';

beforeAll(() => currentLanguage$.set('en'));

/** The amounts that each card names. */
const read = (...cards: ContentItem[]) =>
  cards
    .map((card) =>
      card.type === 'stack'
        ? card.props.slots
            .flatMap(({ blocks }) => blocks)
            .flatMap(({ type, props }) => [
              type === 'unlimitedUsage' && 'Unlimited',
              ...Object.values(props ?? {}),
            ])
            .filter((text) => /^[\d,]+ (MB|GB|kr)|Unlimited/.test(String(text)))
            .join(', ')
        : '',
    )
    .join('; ');

const limited: IncludedUsage = { trafficType: 'DATA', quotaType: 'PERIODIC', value: 10, unit: 'GB' };
const unlimited: IncludedUsage = { trafficType: 'DATA', quotaType: 'UNLIMITED' };
const counter = (usage: Usage, facts: Partial<UsageCounter> = {}): UsageCounter => ({
  usageType: 'DATA',
  areaZoneType: 'NATIONAL',
  counterType: 'INCLUDED_IN_SUBSCRIPTION',
  usage: { unit: 'GB', ...usage },
  ...facts,
});
const extra = { counterType: 'EXTRA' } as const;
const expired = { validTo: new Date(2020, 1, 1) };
const now = new Date();
const leftOver = { validFrom: subMonths(now, 1), validTo: endOfMonth(now), isAutomaticallyRenewable: false };

/** Each row ends with what the front page, the subscription's page and the page on its data tell. */
test.each<[string, IncludedUsage | undefined, UsageCounter[], string, string, string]>([
  [
    'a plan with a quota',
    limited,
    [counter({ assigned: 10, consumed: 2, balance: 8 })],
    '2 GB, 8 GB remains',
    '2 GB used, 8 GB remains, 10 GB',
    '2 GB used, 8 GB remains, 10 GB',
  ],
  [
    'a plan with a quota, before its first use',
    limited,
    [],
    '0 MB, 10 GB remains',
    '0 MB used, 10 GB remains, 10 GB',
    '0 MB used, 10 GB remains, 10 GB',
  ],
  [
    'a plan with a quota, with last month’s counter',
    limited,
    [counter({ assigned: 10, consumed: 9 }, expired)],
    '0 MB, 10 GB remains',
    '0 MB used, 10 GB remains, 10 GB',
    '9 GB used, 0 MB remains, 10 GB; 0 MB used, 10 GB remains, 10 GB',
  ],
  [
    'a plan with a quota, with last month’s counter beside a package that lasts longer',
    limited,
    [counter({ assigned: 10, consumed: 9 }, expired), counter({ assigned: 5 }, extra)],
    '0 MB, 15 GB remains',
    '0 MB used, 15 GB remains, 15 GB',
    '9 GB used, 0 MB remains, 10 GB; 0 MB used, 10 GB remains, 10 GB; 0 MB used, 5 GB remains, 5 GB',
  ],
  [
    'a plan with a quota, before its first use, with a bonus and data left over from last month',
    limited,
    [counter({ assigned: 3 }, leftOver), counter({ assigned: 1 }, { counterType: 'FAMILY_BONUS' })],
    '0 MB, 14 GB remains',
    '0 MB used, 14 GB remains, 14 GB',
    '0 MB used, 10 GB remains, 10 GB; 0 MB used, 3 GB remains, 3 GB; 0 MB used, 1 GB remains, 1 GB',
  ],
  [
    'a counter that names only the use, beside data left over from last month',
    limited,
    [counter({ assigned: 3, consumed: 3 }, leftOver), counter({ consumed: 2 })],
    '5 GB, 8 GB remains',
    '5 GB used, 8 GB remains, 13 GB',
    '2 GB used, 8 GB remains, 10 GB; 3 GB used, 0 MB remains, 3 GB',
  ],
  [
    'a counter that names only quota and use',
    limited,
    [counter({ assigned: 10, consumed: 2 })],
    '2 GB, 8 GB remains',
    '2 GB used, 8 GB remains, 10 GB',
    '2 GB used, 8 GB remains, 10 GB',
  ],
  [
    'a counter that names only the use',
    limited,
    [counter({ consumed: 2 })],
    '2 GB, 8 GB remains',
    '2 GB used, 8 GB remains, 10 GB',
    '2 GB used, 8 GB remains, 10 GB',
  ],
  [
    'a counter that names only the use, beside a package',
    limited,
    [counter({ consumed: 2 }), counter({ assigned: 5 }, extra)],
    '2 GB, 13 GB remains',
    '2 GB used, 13 GB remains, 15 GB',
    '2 GB used, 8 GB remains, 10 GB; 0 MB used, 5 GB remains, 5 GB',
  ],
  [
    'a counter for use that is charged',
    limited,
    [counter({ consumed: 2 }, { counterType: 'PAY_AS_YOU_GO' })],
    '2 GB, Used',
    '2 GB',
    '2 GB, 2 GB used',
  ],
  [
    'a used-up plan beside a fresh package',
    limited,
    [counter({ assigned: 10, consumed: 11 }), counter({ assigned: 5 }, extra)],
    '11 GB, 5 GB remains',
    '11 GB used, 5 GB remains, 15 GB',
    '11 GB used, 0 MB remains, 10 GB; 0 MB used, 5 GB remains, 5 GB',
  ],
  [
    'data used outside the EU',
    limited,
    [
      counter({ assigned: 10, consumed: 2 }),
      counter({ assigned: 5, consumed: 5 }, { areaZoneType: 'ROAMING' }),
    ],
    '2 GB, 8 GB remains',
    '2 GB used, 8 GB remains, 10 GB',
    '2 GB used, 8 GB remains, 10 GB',
  ],
  ['a plan without data', undefined, [], '0 MB, Used', '0 MB', '0 MB used, 0,00 kr'],
  [
    'a plan without data, with an expired package',
    undefined,
    [counter({ assigned: 5, consumed: 2 }, { ...extra, ...expired })],
    '2 GB, Used',
    '2 GB',
    '2 GB used, 0 MB remains, 5 GB',
  ],
  [
    'a plan without a limit, before its first use',
    unlimited,
    [],
    '0 MB, Used',
    'Unlimited, 0 MB used',
    'Unlimited, 0 MB',
  ],
  [
    'a plan without a limit, with last month’s counter',
    unlimited,
    [counter({ consumed: 61 }, expired)],
    '0 MB, Used',
    'Unlimited, 0 MB used',
    'Unlimited, 61 GB; Unlimited, 0 MB',
  ],
  [
    'a plan without a limit, with last month’s counter beside a package that lasts longer',
    unlimited,
    [counter({ consumed: 61 }, expired), counter({ assigned: 5 }, extra)],
    '0 MB, Used',
    'Unlimited, 0 MB used',
    'Unlimited, 61 GB; Unlimited, 0 MB; 0 MB used, 5 GB remains, 5 GB',
  ],
  [
    'a plan without a limit',
    unlimited,
    [counter({ consumed: 61 }), counter({ assigned: 5 }, extra)],
    '61 GB, Used',
    'Unlimited, 61 GB used',
    'Unlimited, 61 GB; 0 MB used, 5 GB remains, 5 GB',
  ],
  [
    'a plan without a limit whose counter has the largest number for its quota',
    unlimited,
    [counter({ assigned: 8_388_608, consumed: 61, balance: 8_388_547 })],
    '61 GB, Used',
    'Unlimited, 61 GB used',
    'Unlimited, 61 GB',
  ],
  [
    'a plan without a limit whose counter has 0 for its quota',
    unlimited,
    [counter({ assigned: 0, consumed: 61 })],
    '61 GB, Used',
    'Unlimited, 61 GB used',
    'Unlimited, 61 GB',
  ],
  [
    'a plan without a limit that gets slower after some data',
    unlimited,
    [counter({ assigned: 100, consumed: 61 })],
    '61 GB, Used',
    'Unlimited, 61 GB used',
    '61 GB used, 39 GB remains, 100 GB',
  ],
])('%s is told alike on every page', (_, data, counters, ...expected) => {
  const subscription = makeSubscription({ included: data && [data] });
  const figure = getSubscriptionUsageTexts(undefined, makeUsageSummary(subscription, counters));
  const overview = {
    subscription: { data: subscription },
    counters: { data: counters },
    usageBySim: {},
    costs: {},
  };
  expect([
    `${figure.displayText}, ${figure.details}`,
    read(makeUsageCard(overview as SubscriptionOverview, 'march', () => {})),
    read(...makeHomeDataCards(counters, [], subscription)),
  ]).toEqual(expected);
});

const homePrices = { status: 'ABROAD_WITH_NORWEGIAN_PRICES' } as const;
const normalPrices = { status: 'ABROAD_WITH_NORMAL_PRICES' } as const;
const abroad = { areaZoneType: 'ROAMING', validTo: new Date(2100, 1, 1) } as const;
const packageOf = (consumed: number, facts: Usage = {}) =>
  counter({ consumed, assigned: 500, unit: 'MB', ...facts }, { ...extra, ...abroad });
const charged = counter({}, { ...abroad, counterType: 'PAY_AS_YOU_GO', cost: { consumed: 49 } });

/** Each row ends with what the front page and the page on data outside the EU tell. */
test.each<[string, RoamingStatus | undefined, UsageCounter[], string, string]>([
  [
    'at home',
    undefined,
    [packageOf(120)],
    'Data Norway & EU: 2 GB, 8 GB remains',
    '120 MB used, 380 MB remains, 500 MB',
  ],
  ['in a place that the service doesn’t name', {}, [], 'Data Norway & EU: 2 GB, 8 GB remains', ''],
  ['abroad with home prices', homePrices, [charged], 'Data Norway & EU: 2 GB, 8 GB remains', '49,00 kr'],
  [
    'abroad with home prices that it lacks',
    { ...homePrices, isRoamLikeHomeEnabled: false },
    [charged],
    'Data abroad: 49,00 kr, Used',
    '49,00 kr',
  ],
  ['abroad without a package', normalPrices, [], 'Data abroad: 0,00 kr, Used', ''],
  [
    'abroad with a package',
    normalPrices,
    [packageOf(120, { balance: 379 }), charged],
    'Data abroad: 120 MB, 379 MB remains',
    '120 MB used, 379 MB remains, 500 MB; 49,00 kr',
  ],
  [
    'abroad with a used-up package',
    normalPrices,
    [packageOf(600)],
    'Data abroad: 600 MB, 0 MB remains',
    '600 MB used, 0 MB remains, 500 MB',
  ],
  [
    'abroad with a used-up package beside a fresh one',
    normalPrices,
    [packageOf(500), packageOf(0)],
    'Data abroad: 0 MB, 500 MB remains',
    '500 MB used, 0 MB remains, 500 MB; 0 MB used, 500 MB remains, 500 MB',
  ],
  [
    'abroad with a package that names only the use',
    normalPrices,
    [packageOf(7, { assigned: undefined })],
    'Data abroad: 7 MB, Used',
    '7 MB used',
  ],
])('the data of a number %s is told alike', (_, place, counters, ...expected) => {
  const all = [counter({ assigned: 10, consumed: 2 }), ...counters];
  const figure = getSubscriptionUsageTexts(place, makeUsageSummary(makeSubscription(), all));
  expect([
    `${figure.overline}: ${figure.displayText}, ${figure.details}`,
    read(...makeRoamingDataCards(all, [])),
  ]).toEqual(expected);
});
