import type { UsageCounter } from '@/api-client/services/mobile-usage/types';
import { GB, MB } from '@/core/format/numbers';
import { currentLanguage$ } from '@/core/texts/getString';
import { getSubscriptionUsageTexts } from './getSubscriptionUsageTexts';
import { makeUsageSummary } from './makeUsageSummary';
import { makeSubscription } from './testing/makeSubscription';

const now = Date.UTC(2026, 5, 15);
beforeAll(() => currentLanguage$.set('en'));
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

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
  makeUsageSummary(makeSubscription({ subscriptionProductId: 1 }), counters);

describe('the summary of a subscription’s counters', () => {
  test('adds up data at home in bytes, and nothing that isn’t data', () => {
    const { homeUsage } = summarize(
      counter({ usage: { consumed: 1, assigned: 10, balance: 9, unit: 'GB' } }),
      counter({ counterType: 'EXTRA', usage: { consumed: 512, unit: 'MB' } }),
      counter({ usage: { consumed: 3, unit: 'KB' } }),
      counter({ usageType: 'TALK', usage: { consumed: 5000, balance: 70, unit: 'SECOND' } }),
      abroad({ usage: { consumed: 4, unit: 'GB' } }),
    );
    expect(homeUsage).toEqual({ consumed: GB + 512 * MB + 3072, assigned: 10 * GB, left: 9 * GB });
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
    const sized = (assigned: number) => ({ usage: { assigned } });
    const { abroadUsage } = summarize(
      abroad({ validFrom: day(-1), ...sized(1) }),
      abroad({ validFrom: day(-3), ...sized(2) }),
      abroad({ validFrom: day(-9), validTo: day(-1), ...sized(3) }),
      abroad({ validTo: undefined, ...sized(4) }),
      abroad({ counterType: 'PAY_AS_YOU_GO', cost: { consumed: 12.5 } }),
      abroad({ counterType: 'PAY_AS_YOU_GO', cost: { consumed: 7 } }),
      abroad({ counterType: 'PAY_AS_YOU_GO', validTo: day(-1), cost: { consumed: 100 } }),
    );
    expect(abroadUsage.dataPackage?.assigned).toBe(2);
    expect(abroadUsage.payAsYouGo).toBe(19.5);
  });
});

test('a figure that couldn’t be read is never shown as 0', () => {
  const { displayText, details } = getSubscriptionUsageTexts(undefined, undefined);
  expect([displayText, details]).toEqual(['–', "We couldn't load the data"]);
});
