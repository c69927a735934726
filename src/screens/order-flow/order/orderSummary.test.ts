import type { OrderPrice, ValidatedSubscription } from '@/api-client/services/mobile-order/types';
import { isComplete, makeOrderLines } from './makeOrderLines';
import { makePriceSummary } from './makePriceSummary';
import { completeOrder, type OrderItem } from './orderRequest';

const price = (originalPrice: number, facts: Partial<OrderPrice> = {}): OrderPrice => ({
  type: 'MONTHLY_LIST_PRICE',
  action: 'NEW',
  originalPrice,
  discountedPrice: originalPrice,
  ...facts,
});
const plan = (prices: OrderPrice[], facts = {}) => ({
  productCategory: 'SUBSCRIPTION',
  action: 'NEW',
  productId: '7',
  productName: 'Plan',
  prices,
  ...facts,
});
const sim = (amount: number, facts: Partial<OrderPrice> = {}) => ({
  productCategory: 'MAIN_SIMCARD',
  action: 'NEW',
  productId: '1',
  prices: [price(amount, { type: 'STARTUP_LIST_PRICE', ...facts })],
  parameters: [{ parameterName: 'FORM_FACTOR', parameterValue: 'MULTI_SIM' }],
});
const addon = (action: string, name: string, prices: OrderPrice[] = []) => ({
  productCategory: 'ADDON',
  action,
  productId: name,
  productName: name,
  prices,
});
const validated = (...productChanges: object[]): ValidatedSubscription => ({
  msisdn: '90000001',
  customerReferences: { user: { firstName: 'Ada', lastName: 'Li' } },
  productChanges: productChanges as ValidatedSubscription['productChanges'],
});
const item: OrderItem = { type: 'new', msisdn: '4790000001', userId: 'u1', newSubscriptionProductId: 7 };
const facts = { items: [item], ownUserId: 'u1', canChooseSim: true, showAddons: true };
const fee = (amount: number) => price(amount, { type: 'ESTABLISHMENT_FEE_NEW_NUMBER' });
const costsOf = (lines: ReturnType<typeof makeOrderLines>) => {
  const { totalMonthlyCost, totalOneTimeCost } = makePriceSummary(lines, []);
  return [totalMonthlyCost, totalOneTimeCost];
};

test.each<[string, Parameters<typeof makeOrderLines>[0], [monthly: number, once: number]]>([
  [
    'a new number with a discount, a fee and a SIM card',
    {
      newSubscriptions: [validated(plan([price(399, { discountedPrice: 299 }), fee(0), fee(100)]), sim(49))],
    },
    [299, 149],
  ],
  [
    'a plan that is free for a while',
    { newSubscriptions: [validated(plan([price(399, { discountedPrice: 0 })]))] },
    [0, 0],
  ],
  [
    'a SIM card with a discount to 0',
    {
      newSubscriptions: [
        validated(plan([price(399)]), sim(49, { discountedPrice: 0 }), addon('NEW', 'Music', [price(50)])),
      ],
    },
    [449, 0],
  ],
  [
    'a transferred number pays for its SIM card, not for the number',
    { importedSubscriptions: [validated(plan([price(399), fee(100)]), sim(49))] },
    [399, 49],
  ],
  [
    'a change with extra products, one without a discounted price',
    {
      changedSubscriptions: [
        validated(
          plan([price(399)]),
          addon('NEW', 'Music', [price(50)]),
          addon('NEW', 'Films', [price(99, { discountedPrice: undefined })]),
          addon('NEW', 'Free'),
        ),
      ],
    },
    [548, 0],
  ],
  [
    'extra products without a name',
    {
      changedSubscriptions: [
        {
          ...validated(plan([price(399)]), addon('NEW', '', [price(50)])),
          productsThatWillLoseCampaign: [{ subscribedOfferId: 'i1', prices: [price(49)] }],
        },
      ],
    },
    [498, 0],
  ],
  [
    'a change that makes an extra product dearer',
    {
      changedSubscriptions: [
        validated(
          plan([price(399)]),
          addon('PRICE_CHANGE', 'Music', [price(50, { action: 'REMOVED' }), price(99)]),
          addon('PRICE_CHANGE', 'Films', [{ type: 'MONTHLY_LIST_PRICE', action: 'REMOVED' }, price(10)]),
        ),
      ],
    },
    [508, 0],
  ],
  [
    'a change that keeps an extra product whose new price the service doesn’t know',
    {
      changedSubscriptions: [
        {
          ...validated(plan([price(399)])),
          productsThatWillLoseCampaign: [
            {
              productName: 'Films',
              subscribedOfferId: 'i1',
              prices: [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW' }],
            },
          ],
        },
      ],
    },
    [399, 0],
  ],
  [
    'a change that leaves a plan within its binding period, for products that cost something to begin with',
    {
      changedSubscriptions: [
        validated(
          plan([price(399)]),
          plan([price(299, { action: 'REMOVED' }), price(990, { type: 'BINDING_TERMINATION_FEE' })], {
            action: 'REMOVED',
          }),
          addon('NEW', 'Films', [price(50), price(100, { type: 'STARTUP_LIST_PRICE' })]),
          addon('REMOVED', 'Music', [price(100, { type: 'STARTUP_LIST_PRICE' })]),
        ),
      ],
    },
    [449, 1090],
  ],
])('%s', (_, validation, costs) => {
  expect(costsOf(makeOrderLines(validation, facts))).toEqual(costs);
});

test('SIM cards and extra products that cost something are shown even where free ones are hidden', () => {
  const hidden = { ...facts, canChooseSim: false, showAddons: false };
  const change = validated(
    plan([price(399)]),
    sim(49),
    addon('NEW', 'Music', [price(50)]),
    addon('NEW', 'Free', [price(0)]),
    addon('REMOVED', 'Films'),
  );
  const lines = makeOrderLines({ changedSubscriptions: [change] }, hidden);
  expect(lines).toMatchObject([
    { addedServices: [{ productName: 'Music' }], removedServices: [], simPrice: 49 },
  ]);
  expect(costsOf(lines)).toEqual([449, 49]);
  const free = makeOrderLines({ newSubscriptions: [validated(plan([price(399)]), sim(0))] }, hidden);
  expect(free[0]?.simPrice).toBeUndefined();
});

test('a change names the services and campaigns that the customer loses', () => {
  const campaign = { ...addon('REMOVED', 'Half price'), productCategory: 'CAMPAIGN' };
  const change = validated(plan([price(399)]), addon('REMOVED', 'Films'), campaign);
  expect(makeOrderLines({ changedSubscriptions: [change] }, facts)).toMatchObject([
    { removedServices: ['Films'], removedCampaigns: ['Half price'] },
  ]);
});

test('an eSIM that is in the cart from before stays one where it can no longer be chosen', () => {
  const parameters = [{ parameterName: 'FORM_FACTOR', parameterValue: 'eSIMProfile' }];
  const newSubscriptions = [validated(plan([price(399)]), { ...sim(0), parameters })];
  const [line] = makeOrderLines({ newSubscriptions }, { ...facts, canChooseSim: false });
  // Any other card is said to come by post.
  expect(line?.simType).toBe('eSIMProfile');
});

test.each<[string, ValidatedSubscription]>([
  ['without a price', validated(plan([]))],
  ['without a plan', validated(sim(49))],
  [
    'with an extra product of unknown price',
    validated(plan([price(1)]), addon('NEW', 'Films', [{ type: 'MONTHLY_LIST_PRICE', action: 'NEW' }])),
  ],
  ['with another number', { ...validated(plan([price(1)])), msisdn: '90000002' }],
])('a subscription %s leaves the order incomplete', (_, subscription) => {
  expect(isComplete(makeOrderLines({ newSubscriptions: [subscription] }, facts), [item])).toBe(false);
});

test('a deselected extra product isn’t charged, and is removed only from its own subscription', () => {
  const loss = {
    productName: 'Films',
    subscribedOfferId: 'i1',
    // It has cost nothing so far.
    prices: [price(49)],
  };
  const change = { ...validated(plan([price(399)])), productsThatWillLoseCampaign: [loss] };
  const lines = makeOrderLines({ changedSubscriptions: [change] }, facts);
  expect(makePriceSummary(lines, []).totalMonthlyCost).toBe(448);
  const deselected = [{ inventoryId: 'i1', msisdn: '4790000001' }];
  expect(makePriceSummary(lines, deselected).totalMonthlyCost).toBe(399);

  const changeSubscriptions = ['90000001', '90000002'].map((msisdn) => ({ msisdn }));
  expect(completeOrder({ changeSubscriptions }, deselected, {}).changeSubscriptions).toEqual([
    { msisdn: '90000001', addonProductsToRemove: [{ inventoryProductId: 'i1' }] },
    { msisdn: '90000002', addonProductsToRemove: [] },
  ]);
});
