import { currentLanguage$ } from '@/core/texts/getString';
import { type MonthlyFee, makePriceSummaryCard, type PriceSummary } from './makePriceSummaryCard';

beforeEach(() => currentLanguage$.set('en'));

const fee = (facts: Partial<MonthlyFee> = {}): MonthlyFee => ({
  key: '1',
  newSubscriptionName: 'Plan',
  newSubscriptionPrice: 399,
  discountPrice: 0,
  productsThatWillLoseCampaign: [],
  ...facts,
});
const blocksOf = (summary: Partial<PriceSummary>) =>
  makePriceSummaryCard({
    totalMonthlyCost: 0,
    oneTimeFees: [],
    totalOneTimeCost: 0,
    ...summary,
  }).props.slots.flatMap(({ blocks }) => blocks);

test.each<[string, Partial<PriceSummary>, string[]]>([
  ['nothing ordered', {}, ['Total monthly price: 0,- kr']],
  [
    'a plan with extras, a discount and a product at a new price',
    {
      monthlyFees: [
        fee({
          addedProducts: [
            { productName: 'Music', price: 49.5 },
            { productName: 'Free', price: 0 },
            { productName: 'Unpriced' },
          ],
          discountName: 'Summer',
          discountPrice: -100,
          productsThatWillLoseCampaign: [{ inventoryId: 'i1', name: 'Films', newPrice: 99 }],
        }),
      ],
      totalMonthlyCost: 1447.5,
    },
    [
      ...['Plan: 399,- kr', 'Music: 49,50 kr', 'Summer: -100,- kr', 'Films: 99,- kr'],
      'Total monthly price: 1 447,50 kr',
    ],
  ],
  [
    'a new number',
    { oneTimeFees: [{ key: '1', subscriptionName: 'Plan', establishmentFee: 0 }], totalOneTimeCost: 0 },
    ['Total monthly price: 0,- kr', 'Establishment fee: 0,- kr', 'Total one time fees: 0,- kr'],
  ],
  [
    'a SIM card for a transferred number',
    { oneTimeFees: [], simCards: [{ key: '1', isEsim: false, price: 49 }], totalOneTimeCost: 49 },
    ['Total monthly price: 0,- kr', 'SIM card: 49,- kr', 'Total one time fees: 49,- kr'],
  ],
  [
    'a fee for leaving the old plan, and a discount without a name',
    {
      monthlyFees: [fee({ discountPrice: -50 })],
      totalMonthlyCost: 349,
      otherFees: [{ key: '1', name: 'Termination fee', price: 990 }],
      totalOneTimeCost: 990,
    },
    [
      ...['Plan: 399,- kr', 'Campaign: -50,- kr', 'Total monthly price: 349,- kr'],
      ...['Termination fee: 990,- kr', 'Total one time fees: 990,- kr'],
    ],
  ],
])('%s', (_, summary, rows) => {
  const texts = blocksOf(summary).map(({ props }) => {
    const { textLeft, textRight } = props as { textLeft: string; textRight: string };
    return `${textLeft}: ${textRight}`;
  });
  expect(texts).toEqual(rows);
});

test('two subscriptions with the same extras and discount have rows of their own', () => {
  const extras = { addedProducts: [{ productName: 'Music', price: 49 }], discountName: 'Summer' };
  const keys = blocksOf({
    monthlyFees: ['1', '2'].map((key) => fee({ ...extras, key })),
    oneTimeFees: ['1', '2'].map((key) => ({ key, subscriptionName: 'Plan', establishmentFee: 99 })),
  }).map(({ key }) => key);
  expect(keys).toHaveLength(10);
  expect(new Set(keys).size).toBe(10);
});
