import * as prices from './prices';

const list = { type: 'MONTHLY_LIST_PRICE', value: 299 };
const discounted = { type: 'MONTHLY_DISCOUNTED_PRICE', value: 199, discountedBy: { name: 'Sommer' } };

test('a mobile product has a discount only beside its list price', () => {
  expect(prices.getPriceFromMobileProduct([list])).toMatchObject({
    monthlyListPrice: list,
    monthlyEffectivePrice: list,
    monthlyDiscount: undefined,
  });
  const once = { type: 'STARTUP_LIST_PRICE', value: 99 };
  const free = { type: 'STARTUP_DISCOUNTED_PRICE', value: 0 };
  expect(prices.getPriceFromMobileProduct([list, discounted, once, free])).toMatchObject({
    monthlyListPrice: list,
    monthlyEffectivePrice: discounted,
    monthlyDiscount: { amount: -100, discountedBy: 'Sommer' },
    oneTimeListPrice: once,
    oneTimeEffectivePrice: free,
    oneTimeDiscount: { amount: -99 },
  });
  expect(prices.getPriceFromMobileProduct([discounted]).monthlyDiscount).toBeUndefined();
});

test.each([
  [[list, discounted], 199],
  [[{ ...discounted, value: 0 }, list, { type: 'STARTUP_LIST_PRICE', value: 500 }], 500],
  [undefined, 0],
])('getMainPrice of %j is %d', (entries, expected) => {
  expect(prices.getMainPrice(entries)).toBe(expected);
});

test.each([
  [[199, 149, 149], 1],
  [[0, 99], 0],
  [[99, 0], 0],
])('the cheapest of the discounted prices %j is number %d', (amounts, expected) => {
  const discounts = amounts.map((price, id) => ({
    id,
    discountType: 'FAMILY',
    prices: [{ type: 'MONTHLY_DISCOUNTED_PRICE', price }],
  }));
  expect(prices.getCheapestMobileSubscriptionDiscount(discounts, ['FAMILY'])).toEqual({
    ...discounts[expected],
    discountedPrice: discounts[expected]?.prices[0],
  });
  expect(prices.getCheapestMobileSubscriptionDiscount(discounts, ['AGE'])).toBeUndefined();
});

test('a list price equal to what is paid is left out', () => {
  const entries = [
    { type: 'MONTHLY_ACTUAL_PRICE', price: 299 },
    { type: 'MONTHLY_LIST_PRICE', price: 299 },
  ];
  expect(prices.getMobileSubscriptionMonthlyPrice(entries)).toEqual({ effectivePrice: 299 });
});

test('a device costs its campaign price, even when that is 0', () => {
  const device = { prices: { monthlyListPrice: { value: 300 } } };
  const campaign = { prices: { monthlyDiscountedPrice: { value: 0 } } };
  expect(prices.getPriceFromHardwareSubscription({ ...device, campaign }).monthlyEffectivePrice).toBe(0);
  expect(prices.getPriceFromAvailableHardwareSubscription({ ...device, campaigns: [] })).toEqual({
    monthlyListPrice: 300,
    monthlyEffectivePrice: 300,
  });
  expect(prices.getPriceFromAvailableHardwareSubscription(undefined).monthlyEffectivePrice).toBe(0);
});

test('fixed subscriptions', () => {
  const monthly = { MONTHLY: { amount: 549 } };
  expect(
    prices.getPriceFromFixedSubscription({
      prices: monthly,
      discounts: { MONTHLY: { price: { amount: -100 } } },
    }),
  ).toEqual({ monthlyListPrice: 549, monthlyEffectivePrice: 449, monthlyDiscount: -100 });
  expect(prices.getPriceFromFixedSubscription({ prices: monthly })).toEqual({ monthlyEffectivePrice: 549 });
  expect(
    prices.getPriceFromFixedSubscriptionv2({
      prices: { ...monthly, MONTHLY_DISCOUNTED_PRICE: { amount: 449 } },
    }),
  ).toEqual({ monthlyListPrice: 549, monthlyEffectivePrice: 449, monthlyDiscount: 100 });
  expect(prices.getPriceFromFixedSubscriptionv2(undefined)).toEqual({ monthlyEffectivePrice: 0 });
  expect(
    prices.getPriceAndDiscountFromFixedOrder({
      prices: { ONE_TIME: { amount: 99 } },
      discounts: { MONTHLY: { price: { amount: -50 }, effectiveNumberOfMonths: 3 } },
    }),
  ).toEqual({
    monthlyListPrice: 0,
    monthlyDiscount: { amount: -50, effectiveNumberOfMonths: 3 },
    oneTimeListPrice: 99,
  });
});

test.each([
  [{ subscribed: true }, 449],
  [{ subscribed: true, effectiveUntilDate: new Date(2999, 0) }, 449],
  [{ subscribed: false }, 549],
  [{ subscribed: true, effectiveUntilDate: new Date(2020, 0) }, 549],
])('discount %j of a fixed consumer product gives %d', (discount, expected) => {
  const discountedPrices = [{ priceType: 'MONTHLY_DISCOUNTED_PRICE', price: 449 }];
  const result = prices.getPriceFromFixedConsumer({
    listPrices: [{ priceType: 'MONTHLY_LIST_PRICE', price: 549 }],
    discounts: [{ ...discount, discountedPrices }],
  });
  expect(result.monthlyEffectivePrice).toBe(expected);
  expect(result.monthlyListPrice).toBe(expected === 549 ? undefined : 549);
});
