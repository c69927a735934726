import type {
  MobileProduct,
  MobileProducts,
  PriceEntry,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { getProductActionType } from '../details/getProductActionType';
import { makeFamilyRadioGroup } from '../details/makeFamilyRadioGroup';
import { createProducts, getInventoryServiceFromServiceFamilies } from './createProducts';
import { getProductDescription } from './productTexts';
import type { Service, ServiceFamily } from './Service';
import {
  effectiveMonthlyPrice,
  findShownPrice,
  getFormattedServicePrice,
  isFreeProduct,
} from './servicePrices';
import { transformProductsToServices } from './transformProductsToServices';

beforeEach(() => currentLanguage$.set('en'));

const price = (type: string, value: number): PriceEntry => ({ type, value });
const costly = [price('MONTHLY_LIST_PRICE', 49)];
const product = (productId: number, facts: Partial<MobileProduct> = {}): MobileProduct => ({
  productId,
  productName: `P${productId}`,
  sortOrder: 1,
  ...facts,
});
const owned = (productId: number, facts: Partial<MobileProduct> = {}): MobileProduct => ({
  orders: [{ status: 'NO_CHANGE', inventoryProductId: `i${productId}`, prices: facts.prices }],
  ...product(productId, facts),
});
const offered = (productId: number, facts: Partial<MobileProduct> = {}): MobileProduct => ({
  orderableInstances: [{ index: 1, prices: facts.prices }, { index: 2 }],
  ...product(productId, facts),
});
const family = <P extends MobileProduct>(
  productFamilyId: number,
  products: P[],
  facts: Partial<ProductFamily> = {},
): ProductFamily => ({ productFamilyId, sortOrder: 1, ...facts, products });

const identity = (families: ServiceFamily[]) => families;
const merge = (products: MobileProducts) => createProducts(products, '1', identity);
const describe = ({ name, isInventory, actionType }: Service) =>
  `${name} ${isInventory ? 'owned' : 'offered'} ${actionType}`;

test('each order of a product is a service of its own, with the state of that order', () => {
  const validTo = new Date(2024, 1, 1);
  const quotaValidTo = new Date(2024, 2, 1);
  const orders = [
    { status: 'NO_CHANGE', inventoryProductId: 'a', validTo },
    { status: 'NEW_OPEN', inventoryProductId: 'b', validTo, quotaValidTo },
    { status: 'CHANGE_ALTER' },
    { status: 'REMOVE_CANCEL' },
    {},
  ] as const;
  const { inventory, offers } = transformProductsToServices(
    { inventory: [family(1, [owned(1, { orders: [...orders] }), owned(2), owned(3, { orders: [] })])] },
    '1',
  );
  expect(offers).toEqual([]);
  expect(
    inventory[0]?.data.map((service) => [
      service.productId,
      service.inventoryId,
      service.status,
      service.isPending,
      service.validTo,
    ]),
  ).toEqual([
    [1, 'a', 'ORDERED', true, validTo],
    [1, 'b', 'ORDERING', true, quotaValidTo],
    [1, undefined, 'ORDERING', true, undefined],
    [1, undefined, 'CANCELING', true, undefined],
    [1, undefined, 'ORDERABLE', true, undefined],
    [2, 'i2', 'ORDERED', false, undefined],
  ]);
});

test('an offer names only those excluded products that the subscription has', () => {
  const excludes = [1, 2].map((productId) => ({ productId, productName: `P${productId}` }));
  const offers = [family(2, [offered(3, { productRelations: { excludes } })])];
  const excludedBy = (products: MobileProducts) =>
    transformProductsToServices(products, '1').offers[0]?.data.map((service) => service.excludeProducts);
  expect(excludedBy({ offers, inventory: [family(1, [owned(1)])] })).toEqual([excludes.slice(0, 1)]);
  expect(excludedBy({ offers })).toEqual([[]]);
});

test('of several texts of one type, a service uses the last and its family the first', () => {
  const entry = (type: string, value: string) => ({ type, value });
  const texts = ['first', 'last'].map((value) => entry('ONE_LINE_DESCRIPTION', value));
  const familyTexts = ['first', 'last'].map((value) => entry('SUBSCRIPTION_FAMILY_BODYTEXT', value));
  const usageQuotas: MobileProduct['usageQuotas'] = [{ trafficType: 'DATA', quotaType: 'BULK' }];
  const { offers } = transformProductsToServices(
    { offers: [family(1, [offered(1, { texts, usageQuotas })], { texts: familyTexts })] },
    '1',
  );
  expect(offers[0]?.data).toMatchObject([
    { oneLineDescription: 'last', longDescription: '', familyDescription: 'first', isDataServiceOrder: true },
  ]);
});

test('merges families; sorts services up by name, offers first, and families down by name', () => {
  const families = merge({
    inventory: [family(1, [owned(2, { prices: costly }), owned(1)], { name: 'A' })],
    offers: [
      family(2, [offered(5)], { name: 'B' }),
      family(1, [offered(4), offered(3, { sortOrder: 0 }), offered(1)], { name: 'A' }),
      family(3, [offered(6)], { name: 'C', sortOrder: 0 }),
      family(2, [offered(7)], { name: 'ignored' }),
    ],
  });
  expect(families.map(({ name, data }) => [name, data.map(describe)])).toEqual([
    ['C', ['P6 offered BUTTON']],
    ['B', ['P5 offered BUTTON', 'P7 offered BUTTON']],
    [
      'A',
      ['P3 offered BUTTON', 'P1 offered BUTTON', 'P4 offered BUTTON', 'P1 owned BUTTON', 'P2 owned BUTTON'],
    ],
  ]);
  expect(getInventoryServiceFromServiceFamilies(families, ['2', '4'])?.productId).toBe(2);
  expect(getInventoryServiceFromServiceFamilies(families, ['4'])).toBeUndefined();
});

const choice = { isSwitchable: true, isToggleable: true, isMutuallyExclusive: true };
const settings = { category: 'SETTINGS' };

// Lists and a product's own page use different rules.
test.each<[string, MobileProducts, string, string]>([
  ['a free setting on offer', { offers: [family(1, [offered(1)], settings)] }, 'TOGGLE', 'TOGGLE'],
  ['another free offer', { offers: [family(1, [offered(1)])] }, 'BUTTON', 'TOGGLE'],
  [
    'a costly setting',
    { offers: [family(1, [offered(1, { prices: costly })], settings)] },
    'BUTTON',
    'BUTTON',
  ],
  [
    'a free service that can be cancelled',
    { inventory: [family(1, [owned(1, { isCancellable: true })])] },
    'TOGGLE',
    'TOGGLE',
  ],
  ['a setting that can’t be cancelled', { inventory: [family(1, [owned(1)], settings)] }, 'BUTTON', 'BUTTON'],
  [
    'one of several alternatives',
    { inventory: [family(1, [owned(1)], choice)], offers: [family(1, [offered(2)], choice)] },
    'RADIO_BUTTON',
    'RADIO_BUTTON',
  ],
  [
    'an alternative where none is chosen',
    { offers: [family(1, [offered(1)], { ...choice, ...settings })] },
    'TOGGLE',
    'TOGGLE',
  ],
  [
    'an alternative that is not switchable',
    {
      inventory: [family(1, [owned(1)], { ...choice, isSwitchable: false })],
      offers: [family(1, [offered(2)], { ...choice, isSwitchable: false })],
    },
    'RADIO_BUTTON',
    'BUTTON',
  ],
])('%s', (_, products, inList, onPage) => {
  expect(merge(products)[0]?.data.map(({ actionType }) => actionType)).toEqual([inList]);
  const inventoryId = products.inventory ? 'i1' : undefined;
  expect(getProductActionType(products, 1, 1, inventoryId)).toBe(onPage);
});

test('a service’s page has a button while products are loading, and for an unknown product', () => {
  expect(getProductActionType(undefined, 1, 1)).toBe('BUTTON');
  expect(getProductActionType({ offers: [family(1, [offered(1)])] }, 1, 1, 'i1')).toBe('BUTTON');
});

test('alternatives are merged into the owned one, with the other products as its radio group', () => {
  const [merged] = merge({
    inventory: [
      family(1, [owned(1, { orders: [{ inventoryProductId: 'a' }, { inventoryProductId: 'b' }] })], choice),
    ],
    offers: [family(1, [offered(1), offered(2), offered(3)])],
  });
  expect(merged?.data).toMatchObject([
    { inventoryId: 'a', radioGroup: [{ productId: 2 }, { productId: 3 }] },
  ]);
});

test.each<[string, PriceEntry[] | undefined, boolean, number]>([
  ['no prices', undefined, true, 0],
  ['prices of 0', [price('MONTHLY_LIST_PRICE', 0), price('STARTUP_LIST_PRICE', 0)], true, 0],
  ['a campaign at 0', [price('MONTHLY_DISCOUNTED_PRICE', 0), ...costly], false, 0],
  ['a campaign', [...costly, price('MONTHLY_DISCOUNTED_PRICE', 25)], false, 25],
  ['a price to be paid once', [price('STARTUP_LIST_PRICE', 99)], false, 0],
])('%s', (_, prices, isFree, monthly) => {
  expect(isFreeProduct({ prices })).toBe(isFree);
  expect(effectiveMonthlyPrice(prices).value).toBe(monthly);
});

test.each([
  [price('MONTHLY_LIST_PRICE', 99), false, '99,-/mo.'],
  [price('MONTHLY_ACTUAL_PRICE', 49.5), undefined, '49,50/mo.'],
  [price('STARTUP_LIST_PRICE', 99), false, '99,-'],
  [undefined, false, '0,-'],
  [price('MONTHLY_LIST_PRICE', 99), true, ''],
])('%j, hidden: %s, reads "%s"', (shown, businessPricesAreHidden, text) => {
  expect(getFormattedServicePrice({ price: shown, businessPricesAreHidden })).toBe(text);
});

test.each<[string, PriceEntry[] | undefined, string | undefined]>([
  ['a monthly price', costly, 'MONTHLY_LIST_PRICE'],
  [
    'a price to be paid once beside a monthly 0',
    [price('MONTHLY_LIST_PRICE', 0), price('STARTUP_LIST_PRICE', 99)],
    'STARTUP_LIST_PRICE',
  ],
  [
    'the same also where that 0 is given as discounted too',
    [price('MONTHLY_LIST_PRICE', 0), price('MONTHLY_DISCOUNTED_PRICE', 0), price('STARTUP_LIST_PRICE', 99)],
    'STARTUP_LIST_PRICE',
  ],
  ['a campaign at 0', [...costly, price('MONTHLY_DISCOUNTED_PRICE', 0)], 'MONTHLY_DISCOUNTED_PRICE'],
  ['nothing to pay', [price('MONTHLY_LIST_PRICE', 0)], 'MONTHLY_LIST_PRICE'],
])('a product’s card names %s', (_, prices, type) => {
  expect(findShownPrice(prices)?.type).toBe(type);
});

test('alternatives are described by their family, other products by themselves', () => {
  const ofProduct = [{ type: 'PRODUCT_DESCRIPTION', value: 'product' }];
  const ofFamily = [{ type: 'SUBSCRIPTION_FAMILY_BODYTEXT', value: 'family' }];
  expect(getProductDescription(ofProduct, ofFamily, 'RADIO_BUTTON')).toBe('family');
  expect(getProductDescription(ofProduct, ofFamily, 'TOGGLE')).toBe('product');
  expect(getProductDescription(undefined, ofFamily, 'BUTTON')).toBe('family');
  expect(getProductDescription(undefined, undefined, 'BUTTON')).toBe('');
});

test('the radio group lists owned products before offers with the same sort order', () => {
  const onSelect = jest.fn();
  const { key, props } = makeFamilyRadioGroup({
    familyKey: 'tavrel',
    inventoryProducts: [product(3)],
    offerProducts: [product(1, { sortOrder: 0 }), product(2)],
    disabled: false,
    selectedProductId: 3,
    onSelect,
  });
  const buttons = props.slots.flatMap(({ blocks }) =>
    blocks.flatMap((block) => (block.type === 'radioButtonItem' ? [block] : [])),
  );
  expect(key).toBe('tavrel_family_radiogroup');
  expect(buttons.map((button) => [button.key, button.props.selected])).toEqual([
    ['1', false],
    ['3', true],
    ['2', false],
  ]);
  buttons[2]?.props.onPress();
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ productId: 2 }));
});
