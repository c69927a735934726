import type {
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { getString } from '@/core/texts/getString';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { listLosses } from './downgradeInfo';
import { makeAvailableSubscriptionCard } from './makeAvailableSubscriptionCard';
import { makePlanViews } from './makePlanViews';
import { getShortName, makeSegmentDetails } from './makeSegmentDetails';

const answer = makeQueryState([]);
const plan = (
  subscriptionProductId: number,
  facts: Partial<SubscriptionProduct> = {},
): SubscriptionProduct => ({
  subscriptionProductId,
  name: `Plan ${subscriptionProductId}`,
  sortOrder: subscriptionProductId,
  prices: [
    { type: 'MONTHLY_LIST_PRICE', price: 399 },
    { type: 'MONTHLY_ACTUAL_PRICE', price: 399 },
  ],
  discounts: [
    { discountType: 'SUBSCR_FAMILY_DISCOUNT', prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price: 349 }] },
    { discountType: 'SUBSCR_UNDER_30', prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price: 299 }] },
  ],
  ...facts,
});
const family = (facts: Partial<SubscriptionProductFamily>): SubscriptionProductFamily => ({
  productFamilyId: 1,
  sortOrder: 1,
  subscriptionType: 'VOICE',
  dataQuotaType: 'DATA',
  ...facts,
});
const families = [
  family({ subscriptions: [plan(2), plan(1, { discounts: [] })] }),
  family({
    sortOrder: 9,
    dataQuotaType: 'SPEED',
    classifications: [{ name: 'SORT_ORDER_REVERSED' }],
    subscriptions: [plan(3), plan(4)],
  }),
  family({ subscriptionType: 'MBB', subscriptions: [plan(5)] }),
];

test.each<[string, Parameters<typeof makePlanViews>[1], [id: number, price?: number][]]>([
  [
    'new subscriptions have no discount before one is chosen',
    {},
    [
      [4, 399],
      [3, 399],
      [1, 399],
      [2, 399],
    ],
  ],
  [
    'a discount leaves out the plans without it',
    { discountType: 'SUBSCR_UNDER_30' },
    [
      [4, 299],
      [3, 299],
      [2, 299],
    ],
  ],
  [
    'a change has the best discount, and not the present plan',
    { currentProductId: 3 },
    [
      [4, 299],
      [1, 399],
      [2, 299],
    ],
  ],
])('%s', (_, choice, expected) => {
  expect(makePlanViews(families, choice).map(({ productId, price }) => [productId, price])).toEqual(expected);
});

test.each<[string, Partial<SubscriptionProduct>, boolean]>([
  ['without a description', {}, true],
  ['that is free', { prices: [{ type: 'MONTHLY_LIST_PRICE', price: 0 }] }, true],
  ['without a price', { prices: undefined }, false],
  [
    'with a discount',
    {
      discounts: [
        {
          discountType: 'SUBSCR_UNDER_30',
          campaignName: 'Young',
          prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price: 299 }],
        },
      ],
    },
    true,
  ],
])('a plan %s is named, and can be ordered once its price is known', (_, facts, isOrderable) => {
  const subscriptions = [plan(1, { discounts: undefined, ...facts })];
  const cards = makePlanViews([family({ subscriptions })], { currentProductId: 2 }).map((view) =>
    makeAvailableSubscriptionCard(view, {
      isForCartItem: false,
      isExpanded: false,
      isLocked: false,
      onToggle: () => {},
      onSelect: () => {},
    }),
  );
  const text = JSON.stringify(cards);
  expect(text).toContain('"Plan 1"');
  expect(text).not.toContain('SUBSCR_');
  expect(text.includes(getString('generic_add'))).toBe(isOrderable);
});

test.each([
  [true, 1],
  [false, 2],
])(
  'a subscribed plan is offered to new subscriptions, but not for a change (change: %s)',
  (isChange, count) => {
    const subscriptions = [plan(1, { isSubscribed: true }), plan(2)];
    const sections = makeSegmentDetails({
      family: family({ subscriptions }),
      answer,
      isChange,
      onOrder: () => {},
    });
    expect(sections.find(({ key }) => key === 'data')?.data).toHaveLength(count);
  },
);

test('a segment without plans says so', () => {
  const sections = makeSegmentDetails({ answer, isChange: false, onOrder: () => {} });
  expect(JSON.stringify(sections)).toContain('Nothing is here now');
});

test.each([
  ['Broadband 50 GB', '50 GB'],
  ['Broadband 500 MB extra', '500 MB'],
  ['Broadband 0,5 GB', '0,5 GB'],
  ['Broadband 5GB', 'Broadband 5GB'],
])('%s is called %s', (name, short) => expect(getShortName(name)).toBe(short));

test('the first note for the two plans is used, one plain line for each entry', () => {
  const message = (text: string, targetSubscription = '2') => ({ targetSubscription, message: text });
  const notes = [
    {
      currentSubscription: '1',
      messages: [
        message('<ul><li>Music &amp; <b>films</b></li><li>Data</li></ul>'),
        message('<p>&nbsp;</p>', '3'),
      ],
    },
    { currentSubscription: '1', messages: [message('Later')] },
  ];
  expect(listLosses(notes, 1, 2)).toEqual(['Music & films', 'Data']);
  // Emptied by an editor.
  expect(listLosses(notes, 1, 3)).toEqual([]);
  expect(listLosses(notes, 2, 1)).toEqual([]);
});
