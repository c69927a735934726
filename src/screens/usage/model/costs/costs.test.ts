import type { HandsetAgreement, HandsetEntry } from '@/api-client/services/handsets/types';
import type { InventoryCost } from '@/api-client/services/mobile-product/types';
import type { SubscriptionPrice } from '@/api-client/services/mobile-subscription/types';
import type { UnbilledUsageRecord, UsageCounter } from '@/api-client/services/mobile-usage/types';
import { currentLanguage$ } from '@/core/texts/getString';
import type { ServiceFamily } from '@/screens/add-on-services/model/Service';
import { calculateInventoryCosts } from './calculateInventoryCosts';
import { calculateTelephonyAndCost } from './calculateTelephonyAndCost';
import { paysSubscriptionFee, recurringAndOtherModel } from './recurringAndOtherModel';
import { calculateTrafficCosts } from './useTotalCosts';

const today = new Date(2026, 2, 15, 12);
beforeAll(() => currentLanguage$.set('en'));
beforeEach(() => jest.useFakeTimers({ now: today }));
afterEach(() => jest.useRealTimers());

const monthly = (productId: string, value: number): InventoryCost => ({
  productId,
  productName: `Product ${productId}`,
  prices: [{ type: 'MONTHLY_LIST_PRICE', value }],
});
const once = (productId: string, value: number): InventoryCost => ({
  ...monthly(productId, value),
  prices: [{ type: 'STARTUP_LIST_PRICE', value }],
});
const counter = (productId: number, facts: Partial<UsageCounter> = {}): UsageCounter => ({
  usageType: 'DATA',
  areaZoneType: 'NATIONAL',
  counterType: 'EXTRA',
  products: [{ productId }],
  ...facts,
});
const family = (...services: { productId: number; isDataProduct?: boolean; isRoaming?: boolean }[]) =>
  ({
    data: services.map((service) => ({ ...service, oneLineDescription: `About ${service.productId}` })),
  }) as ServiceFamily;

test('traffic counts where and when it took place', () => {
  const record = (type: UnbilledUsageRecord['type'], facts: Partial<UnbilledUsageRecord> = {}) => ({
    type,
    isRoaming: false,
    amount: 10,
    ...facts,
  });
  const records: UnbilledUsageRecord[] = [
    record('TALK', { duration: 60, events: 2 }),
    record('TALK', { duration: 5, toDate: new Date(2026, 2, 1) }),
    record('TALK', { duration: 1000, toDate: new Date(2026, 1, 28) }),
    record('TALK', { duration: 1000, isRoaming: undefined }),
    record('SMS', { events: 3, amount: undefined }),
    record('OTHER', { events: 1, duration: 90 }),
    record('SMS', { events: 7, isRoaming: true }),
    record('DATA', { events: 4, amount: 100 }),
    record('DATA', { isRoaming: true, amount: 1000 }),
  ];
  expect(calculateTelephonyAndCost(records, false)).toEqual({
    talk: { value: 65, unit: 'SECONDS', price: 20 },
    sms: { value: 3, unit: 'EVENT_UNIT', price: 0 },
    mms: { value: 0, unit: 'EVENT_UNIT', price: 0 },
    specialNumbers: { value: 1, unit: 'EVENT_UNIT', price: 10 },
    totalPrice: 30,
  });
  const costs = calculateInventoryCosts(
    [],
    [counter(1), counter(2, { areaZoneType: 'ROAMING' })],
    [monthly('1', 1), monthly('2', 2)],
  );
  expect(calculateTrafficCosts(records, costs)).toEqual({ homeData: 101, telephony: 30, abroadData: 1012 });
});

test.each<[string, 'home' | 'roaming' | 'other', ServiceFamily[], UsageCounter[]]>([
  ['of a counter at home', 'home', [], [counter(7)]],
  ['of a counter abroad', 'roaming', [], [counter(7, { areaZoneType: 'ROAMING' })]],
  ['of a counter for calls', 'other', [], [counter(7, { usageType: 'TALK' })]],
  ['of a counter of last month', 'other', [], [counter(7, { validTo: new Date(2026, 1, 20) })]],
  ['that is data', 'home', [family({ productId: 7, isDataProduct: true })], []],
  ['that is data abroad', 'roaming', [family({ productId: 7, isDataProduct: true, isRoaming: true })], []],
  ['of counters in both places', 'home', [], [counter(7, { areaZoneType: 'ROAMING' }), counter(7)]],
  ['that is something else', 'other', [family({ productId: 7 })], [counter(0)]],
])('the cost of a product %s is counted as %s', (_, place, families, counters) => {
  const costs = calculateInventoryCosts(families, counters, [
    monthly('7', 49),
    monthly('', 1000),
    { ...monthly('7', 1000), productId: undefined },
  ]);
  expect([costs.homeDataTotalCost, costs.roamingDataTotalCost, costs.otherTotalCost]).toEqual(
    ['home', 'roaming', 'other'].map((name) => (name === place ? 49 : 0)),
  );
  expect([...costs.homeDataCosts, ...costs.roamingDataCosts, ...costs.otherCosts]).toHaveLength(1);
});

test.each([
  [{ isCorporate: false }, true],
  [{ isCorporate: true }, false],
  [{ isCorporate: true, isPrepaid: true }, true],
  [{ isCorporate: true, subscriptionType: 'M2M' as const }, true],
])('a subscription with %j pays its own fee: %s', (facts, expected) => {
  expect(paysSubscriptionFee({ subscriptionType: 'VOICE', ...facts })).toBe(expected);
});

describe('fixed costs', () => {
  const products = {
    families: [family({ productId: 1 })],
    costs: calculateInventoryCosts([], [], [once('2', 99), monthly('1', 29)]),
  };
  const device = (agreement?: HandsetAgreement, msisdn = '4742000001'): HandsetEntry => ({
    handset: { imei: String(agreement?.monthlyFee), vendor: 'Torden', model: 'X2', agreement },
    simCard: { subscription: { msisdn, subscriptionId: 1 } },
  });
  const fromDate = new Date(2025, 0, 1);
  const fee = {
    subscription: { msisdn: '42000001', name: 'Skedra' },
    priceList: {
      prices: [
        { type: 'MONTHLY_LIST_PRICE' as const, price: 299 },
        { type: 'MONTHLY_ACTUAL_PRICE' as const, price: 249 },
      ],
      campaigns: [
        { discountType: 'NONE' as const },
        { discountType: 'SUBSCR_UNDER_30' as const, campaignName: 'Summer' },
      ],
    },
    handsets: [
      device({ fromDate, toDate: new Date(2027, 0, 1), monthlyFee: 400 }),
      device({ fromDate, toDate: new Date(2026, 0, 1), monthlyFee: 5000 }),
      device({ fromDate, monthlyFee: 6000 }),
      device({ fromDate, toDate: new Date(2027, 0, 1), monthlyFee: 7000 }, '43'),
      device(),
    ],
  };

  test('are the fee, the devices paid for now and the products', () => {
    const model = recurringAndOtherModel(products, fee);
    expect(model.totalPrice).toBe(249 + 400 + 99 + 29);
    expect(model.subscription?.description).toEqual([
      'Mobile subscription',
      'Summer',
      'Original price: 299,00 kr',
    ]);
    expect(model.handsets.map(({ price }) => price)).toEqual([400]);
    expect(model.fixedProducts).toMatchObject([{ name: 'Product 1', description: ['About 1'], price: 29 }]);
    expect(model.variableProducts).toMatchObject([{ name: 'Product 2', price: 99 }]);
  });

  test.each([
    ['what is paid', 249, 249],
    ['nothing where it is free', 0, 0],
    ['nothing where the service gives no price', undefined, 0],
  ])('hold %s for the subscription, whatever its list price', (_, price, expected) => {
    const prices = [{ type: 'MONTHLY_ACTUAL_PRICE', price } as SubscriptionPrice, ...fee.priceList.prices];
    const model = recurringAndOtherModel(products, {
      ...fee,
      handsets: [],
      priceList: { ...fee.priceList, prices },
    });
    expect([model.subscription?.price, model.totalPrice]).toEqual([expected, expected + 128]);
  });

  test('are what is known where the employer hides the fee', () => {
    const model = recurringAndOtherModel(products, { ...fee, priceList: null });
    expect([model.subscription, model.totalPrice]).toEqual([undefined, 400 + 128]);
  });

  test('hold a product without prices for nothing', () => {
    const costs = calculateInventoryCosts([], [], [{ productId: '1' }]);
    const model = recurringAndOtherModel({ ...products, costs });
    expect(model).toMatchObject({ totalPrice: 0, fixedProducts: [], variableProducts: [{ price: 0 }] });
  });

  test('are the products alone when the employer pays the rest', () => {
    const model = recurringAndOtherModel(products);
    expect([model.totalPrice, model.subscription, model.handsets]).toEqual([128, undefined, []]);
  });
});
