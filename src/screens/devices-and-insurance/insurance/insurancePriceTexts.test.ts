import type { AvailableInsurance, Insurance } from '@/api-client/services/hardware-subscriptions/types';
import { currentLanguage$ } from '@/core/texts/getString';
import {
  getHardwareAvailableInsuranceDisplayPriceTexts,
  getHardwareInsuranceDisplayPriceTexts,
} from './insurancePriceTexts';

beforeAll(() => {
  currentLanguage$.set('en');
  jest.useFakeTimers({ now: new Date(2026, 9, 20) });
});
afterAll(() => jest.useRealTimers());

const list = (value: number) => ({ monthlyListPrice: { value } });
const prices = { monthlyDiscountedPrice: { value: 99 } };
const until = (validTo: Date, validFrom = new Date(2026, 5, 1)) => ({ validFrom, validTo, prices });

test.each<
  [string, Pick<Insurance, 'prices' | 'campaign'>, effective: string | null, ordinary: string | null]
>([
  ['no campaign', { prices: list(149) }, '149,-/mo.', null],
  [
    'a campaign',
    { prices: list(149), campaign: until(new Date(2026, 11, 1)) },
    '99,-/mo. for 2 months',
    '149,-/mo.',
  ],
  [
    'a campaign that ends next month',
    { prices: list(149), campaign: until(new Date(2026, 10, 1)) },
    '99,-/mo. for 1 month',
    '149,-/mo.',
  ],
  [
    'a campaign that ends this month',
    { prices: list(149), campaign: until(new Date(2026, 9, 30)) },
    '99,-/mo.',
    '149,-/mo.',
  ],
  [
    'a campaign that goes on',
    { prices: list(149), campaign: until(new Date(9999, 11, 31)) },
    '99,-/mo.',
    '149,-/mo.',
  ],
  ['an ended campaign', { prices: list(149), campaign: until(new Date(2026, 8, 1)) }, '149,-/mo.', null],
  [
    'a campaign that makes it free',
    {
      prices: list(149),
      campaign: { ...until(new Date(2026, 11, 1)), prices: { monthlyDiscountedPrice: { value: 0 } } },
    },
    '0,-/mo. for 2 months',
    '149,-/mo.',
  ],
  ['a price of 0', { prices: list(0) }, '0,-/mo.', null],
  ['an unknown price', { prices: {} }, null, null],
])('an insurance with %s', (_, insurance, effective, ordinary) => {
  expect(getHardwareInsuranceDisplayPriceTexts(insurance)).toMatchObject({
    effectivePriceDisplayText: effective ?? undefined,
    ordinaryPerMonthDisplayText: ordinary ? `*Ordinary ${ordinary}` : undefined,
    ordinaryPricePerMonthDisplayText: ordinary ? `Ordinary price ${ordinary}` : undefined,
  });
});

test.each<[string, Pick<AvailableInsurance, 'campaigns'>, effective: string, ordinary: string | null]>([
  [
    'a campaign',
    { campaigns: [{ duration: new Date(2027, 0, 20), prices }] },
    '99,-/mo. for 3 months',
    '*Ordinary 149,-/mo.',
  ],
  ['an ended campaign', { campaigns: [{ duration: new Date(2026, 8, 1), prices }] }, '149,-/mo.', null],
  [
    'a campaign that goes on',
    { campaigns: [{ duration: new Date(9999, 11, 31), prices }] },
    '99,-/mo.',
    '*Ordinary 149,-/mo.',
  ],
  ['a campaign without an end', { campaigns: [{ prices }] }, '99,-/mo.', null],
  [
    'a campaign whose end makes no sense',
    { campaigns: [{ duration: 'soon' as never, prices }] },
    '99,-/mo.',
    null,
  ],
  ['an empty list of campaigns', { campaigns: [] }, '149,-/mo.', null],
])('an offer with %s', (_, offer, effective, ordinary) => {
  expect(getHardwareAvailableInsuranceDisplayPriceTexts({ prices: list(149), ...offer })).toMatchObject({
    effectivePriceDisplayText: effective,
    ordinaryPerMonthDisplayText: ordinary ?? undefined,
  });
});
