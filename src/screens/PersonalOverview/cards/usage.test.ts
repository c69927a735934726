import type { IncludedUsage } from '@/api-client/services/mobile-subscription/types';
import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { GB, MB } from '@/core/format/numbers';
import { currentLanguage$ } from '@/core/texts/getString';
import { getSubscriptionUsageTexts } from './getSubscriptionUsageTexts';
import { makeUsageSummary } from './makeUsageSummary';

beforeAll(() => currentLanguage$.set('en'));

const now = Date.UTC(2026, 5, 15);
const day = (offset: number) => new Date(now + offset * 86_400_000);

const counter = (changes: Partial<UsageCounter> = {}): UsageCounter => ({
  usageType: 'DATA',
  areaZoneType: 'NATIONAL',
  counterType: 'INCLUDED_IN_SUBSCRIPTION',
  ...changes,
});
const abroad = (changes: Partial<UsageCounter>) =>
  counter({ areaZoneType: 'ROAMING', counterType: 'EXTRA', validTo: day(1), ...changes });
const summarize = (...counters: UsageCounter[]) =>
  makeUsageSummary({ msisdn: '42130755', subscriptionProductId: 1 }, counters, now);

describe('the summary of a subscription’s counters', () => {
  test('adds up data at home in bytes, and nothing that isn’t data', () => {
    const { homeUsage } = summarize(
      counter({ usage: { consumed: 1, assigned: 10, balance: 9, unit: 'GB' } }),
      counter({ counterType: 'EXTRA', usage: { consumed: 512, unit: 'MB' } }),
      counter({ usage: { consumed: 3, unit: 'KB' } }),
      counter({ usageType: 'TALK', usage: { consumed: 5000, balance: 70, unit: 'SECOND' } }),
      abroad({ usage: { consumed: 4, unit: 'GB' } }),
    );
    expect(homeUsage).toEqual({
      consumed: GB + 512 * MB + 3072,
      assigned: 10 * GB,
      left: 9 * GB,
      unit: 'BYTE',
    });
    expect(summarize().homeUsage).toEqual({ consumed: 0, unit: 'BYTE' });
  });

  test('lists the packages that came on top of the plan', () => {
    const products = [
      { productId: 1, includedData: 10, name: 'Plan' },
      { productId: '1', includedData: 10, name: 'Plan by its id as a text' },
      { productId: 2, includedData: 5, name: 'Extra' },
      { productId: 3, includedData: 0, name: 'No data' },
    ];
    const { extraDataPackagesNational } = summarize(
      counter({ products }),
      counter({ counterType: 'DATA_ROLLOVER', products }),
      abroad({ products }),
    );
    expect(extraDataPackagesNational.map(({ name }) => name)).toEqual(['Extra']);
  });

  test('takes the earliest package abroad that is still valid, and what was paid without one', () => {
    const named = (name: string) => ({ products: [{ name }] });
    const { abroadUsage } = summarize(
      abroad({ validFrom: day(-1), ...named('later') }),
      abroad({ validFrom: day(-3), ...named('earlier') }),
      abroad({ validFrom: day(-9), validTo: day(-1), ...named('over') }),
      abroad({ validTo: undefined, ...named('endless') }),
      abroad({ counterType: 'PAY_AS_YOU_GO', cost: { consumed: 12.5 } }),
      abroad({ counterType: 'PAY_AS_YOU_GO', cost: { consumed: 7 } }),
      abroad({ counterType: 'PAY_AS_YOU_GO', validTo: day(-1), cost: { consumed: 100 } }),
    );
    expect(abroadUsage.dataPackage?.products).toEqual([{ name: 'earlier' }]);
    expect(abroadUsage.payAsYouGo).toBe(19.5);
  });
});

const plan: IncludedUsage = { trafficType: 'DATA', quotaType: 'PERIODIC', value: 10, unit: 'GB' };
const unlimited: IncludedUsage = { ...plan, quotaType: 'UNLIMITED' };
const home = { status: 'ABROAD_WITH_NORWEGIAN_PRICES' } as const;
const roaming = { status: 'ABROAD_WITH_NORMAL_PRICES' } as const;
const withoutHomePrices = { ...home, isRoamLikeHomeEnabled: false };
const used = (consumed: number, balance?: number) =>
  counter({ usage: { consumed, assigned: 10, balance, unit: 'GB' } });
const onlyUse = counter({ usage: { consumed: 2, unit: 'GB' } });
const packageOf = (consumed: number) => abroad({ usage: { consumed, assigned: 500, unit: 'MB' } });

test.each([
  ['nothing used, no counter', home, plan, [], ['0 MB', '10 GB remains']],
  ['part used', undefined, plan, [used(1.5, 8.5)], ['1,5 GB', '8,5 GB remains']],
  ['a balance of nothing', undefined, plan, [used(8, 0)], ['8 GB', '0 MB remains']],
  ['no balance', undefined, plan, [used(8)], ['8 GB', '2 GB remains']],
  ['only its use', undefined, plan, [onlyUse], ['2 GB', '8 GB remains']],
  ['no quota', undefined, undefined, [counter({ usage: { consumed: 12, unit: 'MB' } })], ['12 MB', 'Used']],
  ['no zone', undefined, plan, [{ ...used(2, 8), areaZoneType: undefined }], ['2 GB', '8 GB remains']],
  ['all expired', undefined, plan, [{ ...used(2, 8), validTo: day(-400) }], ['0 MB', '10 GB remains']],
  ['no home prices', withoutHomePrices, plan, [used(2, 8)], ['0,00 kr', 'Used']],
  ['unlimited', undefined, unlimited, [used(61)], ['61 GB', 'Used']],
  ['package abroad', roaming, plan, [packageOf(120)], ['120 MB', '380 MB remains']],
  ['package abroad used up', roaming, plan, [packageOf(600)], ['600 MB', '0 MB remains']],
  ['the next package', roaming, plan, [packageOf(500), packageOf(120)], ['120 MB', '380 MB remains']],
  ['no package abroad', roaming, unlimited, [used(61)], ['0,00 kr', 'Used']],
] as const)('figure: %s', (_, place, included, counters, expected) => {
  const texts = getSubscriptionUsageTexts(place, included, summarize(...counters));
  expect([texts.displayText, texts.details]).toEqual(expected);
  expect(texts.overline).toBe(!place || place === home ? 'Data Norway & EU' : 'Data abroad');
});

test('a figure that couldn’t be read is never shown as 0', () => {
  const { displayText, details } = getSubscriptionUsageTexts(undefined, plan, undefined);
  expect([displayText, details]).toEqual(['–', "We couldn't load the data"]);
});
