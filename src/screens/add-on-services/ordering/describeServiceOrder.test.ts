import type { MobileProduct, MobileProducts } from '@/api-client/services/mobile-product/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { findAddOn, findCancellable } from '../model/findAddOn';
import { describeServiceOrder } from './describeServiceOrder';

beforeEach(() => currentLanguage$.set('en'));

const list = { type: 'MONTHLY_LIST_PRICE', value: 99 };
const campaign = { type: 'MONTHLY_DISCOUNTED_PRICE', value: 79 };
const once = { type: 'STARTUP_LIST_PRICE', value: 299 };

function makeProducts(offer: Partial<MobileProduct>, tag?: string): MobileProducts {
  const named = (productId: number) => ({ productId, productName: `Product ${productId}`, sortOrder: 1 });
  const owned: MobileProduct = {
    ...named(2),
    orders: [
      { status: 'REMOVE_CANCEL', inventoryProductId: '21' },
      { status: 'NO_CHANGE', inventoryProductId: '22' },
      { status: 'NO_CHANGE', inventoryProductId: '23' },
    ],
  };
  const inOtherFamily = { ...named(4), orders: [{ inventoryProductId: '41' }] };
  const family = { productFamilyId: 7, sortOrder: 1, productFamilyTag: tag };
  return {
    inventory: [
      { ...family, products: [owned, named(3)] },
      { productFamilyId: 8, products: [inOtherFamily] },
    ],
    offers: [
      { productFamilyId: 6, sortOrder: 1, products: [] },
      {
        ...family,
        products: [{ ...named(1), businessPricesAreHidden: false, orderableInstances: [], ...offer }],
      },
    ],
  };
}

const consumer = {} as MobileSubscription;
const employee = { isCorporate: true } as MobileSubscription;
const describe = (offer: Partial<MobileProduct>, customer = consumer, tag?: string) =>
  describeServiceOrder(makeProducts(offer, tag), { productId: 1 }, customer);

test.each<[string, Partial<MobileProduct>, string, boolean]>([
  ['a campaign', { prices: [list, campaign] }, '79,-/mo.', true],
  ['a campaign that makes it free', { prices: [list, { ...campaign, value: 0 }] }, '0,-/mo.', true],
  ['a single price', { prices: [once] }, '299,-', true],
  ['no price', { prices: [] }, '', false],
])('%s is shown as it is', (_, offer, priceText, arePricesShown) => {
  expect(describe(offer)).toMatchObject({ priceText, arePricesShown });
});

test.each<[string, MobileSubscription, Partial<MobileProduct>, string]>([
  ['an employee', employee, { businessPricesAreHidden: true }, ''],
  ['an employee, where the service doesn’t say', employee, { businessPricesAreHidden: undefined }, ''],
  [
    'an employee who pays',
    employee,
    { businessPricesAreHidden: true, mustBePaidPrivately: true },
    '99,-/mo.',
  ],
  ['a consumer', consumer, { businessPricesAreHidden: undefined }, '99,-/mo.'],
])('only the prices that an employer pays can be hidden: %s', (_, customer, offer, priceText) => {
  const order = describe({ prices: [list], ...offer }, customer);
  expect(order).toMatchObject({ priceText, arePricesShown: priceText !== '' });
});

test('the amount to pay in the payment app is never a monthly price of 0', () => {
  expect(describe({ prices: [{ ...list, value: 0 }, once], mustBePaidPrivately: true })?.price).toBe(299);
});

test.each([
  ['a consumer', consumer, false, undefined, 'subscription', true, false],
  ['an employee', employee, false, undefined, 'subscription', false, true],
  [
    'an employee under invoice control',
    { ...employee, hasInvoiceControl: true },
    false,
    undefined,
    'subscription',
    false,
    false,
  ],
  ['an employee who pays', employee, true, undefined, 'once', true, false],
  ['an employee who pays every month', employee, true, 'DATA_PRIVATE_PAY', 'monthly', true, false],
])(
  '%s: who pays, and on which terms',
  (_, customer, mustBePaidPrivately, tag, payment, hasTerms, isEmployerCharged) => {
    const order = describe({ prices: [list], mustBePaidPrivately }, customer, tag);
    expect(order).toMatchObject({ payment, isEmployerCharged });
    expect(order?.terms !== undefined).toBe(hasTerms);
  },
);

test('every instance of an excluded product is removed, also by a free order, unless it is being cancelled', () => {
  const excludes = [2, 3, 4].map((productId) => ({ productId, productName: `Product ${productId}` }));
  expect(describe({ prices: [], productRelations: { excludes } })?.removed).toEqual([
    ...[22, 23].map((inventoryProductId) => ({ inventoryProductId, name: 'Product 2' })),
    { inventoryProductId: 41, name: 'Product 4' },
  ]);
});

test('the given instance is cancelled, else the first that isn’t being cancelled already', () => {
  const owned = findAddOn(makeProducts({}), { productId: 2 })?.product;
  if (!owned) throw new Error('not found');
  const find = (inventoryId?: string | number) => findCancellable(owned, inventoryId)?.inventoryProductId;
  expect([find(), find(23), find('21'), find(99)]).toEqual(['22', '23', undefined, undefined]);
});
