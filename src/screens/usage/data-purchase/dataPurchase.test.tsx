import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { startOfYesterday } from 'date-fns';
import { getGetMobileSubscriptionsQueryKey } from '@/api-client';
import type { MobileProduct, ProductFamily } from '@/api-client/services/mobile-product/types';
import { formatDate } from '@/core/dates';
import { OrderServiceScreen } from '@/screens/add-on-services/ordering/OrderServiceScreen';
import { acceptTerms, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { useOnSubscriptionPicked } from '@/screens/subscriptions/model/subscriptionPicker';
import { CountryPickerScreen } from '../countries/CountryPickerScreen';
import { DataPurchaseScreen } from './DataPurchaseScreen';
import { isMonthly, isOnce, selectHomeProducts, selectZoneProducts } from './selectProducts';

const product = (productId: number, facts: Partial<MobileProduct> = {}) => ({
  productId,
  productName: `Package ${productId}`,
  sortOrder: productId,
  mustBePaidPrivately: false,
  prices: [{ type: 'STARTUP_LIST_PRICE', value: 99 }],
  ...facts,
});
const family = (productFamilyTag: string, sortOrder: number, ...products: ReturnType<typeof product>[]) => ({
  productFamilyId: sortOrder,
  productFamilyTag,
  sortOrder,
  products,
});
const ids = (products: { productId: number }[]) => products.map(({ productId }) => productId);

test.each([
  ['DATA_PURCHASE', false, [3, 2, 4], [3, 2, 4]],
  ['DATA_PURCHASE', true, [5], []],
  ['SPEED_RELOAD', false, [1], [1]],
  ['toString', false, [], []],
])('for %s, paid privately: %s, are offered %j and bought %j', (serviceType, isPrivate, offered, bought) => {
  const families = [
    family('SPEED_RELOAD', 1, product(1)),
    family('DATAPACKAGES', 9, product(4), product(2), product(6, { mustBePaidPrivately: undefined })),
    family('DATA_EXTRAPACKAGES', 3, product(3)),
    family('DATA_PRIVATE_PAY', 4, product(5, { mustBePaidPrivately: true })),
  ];
  const selected = selectHomeProducts({ offers: families, inventory: families }, serviceType, isPrivate);
  expect([ids(selected.offered), ids(selected.bought)]).toEqual([offered, bought]);
});

test('what was bought for a zone is offered first and once, at the price of today', () => {
  const bought: ProductFamily[] = [family('', 2, product(2, { prices: [] }))];
  const offers = [family('', 1, product(1)), family('', 2, product(2))];
  const offered = selectZoneProducts(bought, offers, false);
  expect(offered.map(({ productId, prices }) => [productId, prices?.[0]?.value])).toEqual([
    [2, 99],
    [1, 99],
  ]);
});

test.each([
  [[], false, true],
  [['PERIODIC'], true, false],
  [['BULK'], false, true],
  [['PERIODIC', 'BULK'], true, true],
] as const)('a product with the quotas %j is monthly: %s, and sold once: %s', (quotas, monthly, once) => {
  const offered = product(1, {
    usageQuotas: quotas.map((quotaType) => ({ trafficType: 'DATA', quotaType })),
  });
  expect([isMonthly(offered), isOnce(offered)]).toEqual([monthly, once]);
});

describe('the screen', () => {
  const msisdn = '42000001';
  const list = 'GET /mobile-subscription/v1/';
  const products = 'GET /mobile-product/v2/tel:42000001';
  const status = `${list}tel:42000001/roaming/countrycodes/CH/status`;
  const offers = (...families: ReturnType<typeof family>[]) => ({
    // What the subscription has comes without `orders`.
    [`${products}/products`]: { offers: families, inventory: families },
  });
  const subscription = (facts: object = {}) => ({ [list]: [{ msisdn, roles: ['OWNER', 'USER'], ...facts }] });

  test('names the price to pay a month beside a 0 to pay once, and never a hidden one', async () => {
    const hidden = product(1, { businessPricesAreHidden: true });
    const prices = [
      { type: 'MONTHLY_LIST_PRICE', value: 99 },
      { type: 'STARTUP_LIST_PRICE', value: 0 },
    ];
    makeTestApp({
      ...subscription({ isCorporate: true }),
      ...offers(
        family('DATAPACKAGES', 1, hidden),
        family('DATA_PRIVATE_PAY', 2, product(2, { mustBePaidPrivately: true, prices })),
      ),
    }).show(DataPurchaseScreen, { msisdn: `47${msisdn}` });
    await screen.findByText('Order for 99,-/mo.');
    await press('Business');
    await screen.findByText('Order');
    expect(screen.queryByText(/Order for/)).toBeNull();
  });

  test.each([
    ['first', []],
    ['second', [{ status: 'NO_CHANGE' as const, inventoryProductId: '11', validFrom: startOfYesterday() }]],
  ])('a %s package was bought today, before the service lists it and after', async (_, orders) => {
    const offered = product(1, { isMultipleInstancesAllowed: true });
    const answer = (owned: MobileProduct['orders'] = []) => ({
      offers: [family('DATAPACKAGES', 1, offered)],
      inventory: owned.length ? [family('DATAPACKAGES', 1, { ...offered, orders: owned })] : [],
    });
    const { answers, client, show, writes } = makeTestApp({
      ...subscription(),
      [`${list}tel:${msisdn}`]: { roles: [], msisdn },
      'POST /mobile-subscription/v1/orders': {},
      [`${products}/products`]: answer(orders),
    });
    const { unmount } = show(OrderServiceScreen, { msisdn, productId: 1 });
    await acceptTerms();
    await press('Confirm purchase');
    await waitFor(() => expect(writes).toHaveLength(1));
    unmount();
    show(DataPurchaseScreen, { msisdn });
    await act(() => client.refetchQueries());
    await screen.findByText(`Purchased on ${formatDate(new Date())}`);
    expect(screen.getAllByText(/^Purchased on/)).toHaveLength(orders.length + 1);
    // The new package can't be opened, as its page would offer to buy it again.
    expect(screen.queryAllByRole('button', { name: /Purchased on/ })).toHaveLength(orders.length);
    // The first package has ended meanwhile.
    answers[`${products}/products`] = answer([{ inventoryProductId: '12', validFrom: new Date() }]);
    await act(() => client.refetchQueries());
    expect(screen.getAllByText(/^Purchased on/)).toHaveLength(1);
  });

  test('changes to a chosen country and back', async () => {
    const { show, visits } = makeTestApp({
      ...subscription(),
      ...offers(family('DATAPACKAGES', 1, product(1))),
      [status]: { status: 'ABROAD_WITH_NORMAL_PRICES', countryName: 'Switzerland', technicalZoneName: 'W' },
      [`${products}/inventory/roaming/zones/W`]: [],
      [`${products}/offers/roaming/zones/W`]: [family('', 1, product(7))],
    });
    show(DataPurchaseScreen, { msisdn, countryIso: 'CH', selectedCountryName: 'Your account is locked' });
    await screen.findByText('Extra data in Switzerland');
    await screen.findByText('Package 7');
    await press('Close');
    await screen.findByText('Extra data in Norway & EU');
    await screen.findByText('Package 1');
    await press('Need extra data outside of EU?');
    expect(visits.at(-1)).toEqual(['CountryPickerScreen', { msisdn }]);
  });

  test.each([
    ['DATA_PURCHASE', 'Package 1', 'DATAPACKAGES', 0],
    ['SPEED_RELOAD', 'No data packages available.', 'SPEED_RELOAD', 1],
  ])('for %s with monthly products alone shows "%s"', async (serviceType, text, tag, emptyCards) => {
    const monthly = product(1, { usageQuotas: [{ trafficType: 'DATA', quotaType: 'PERIODIC' }] });
    const app = makeTestApp({
      ...subscription(),
      [`${products}/products`]: { offers: [family(tag, 1, monthly)], inventory: [] },
    });
    app.show(DataPurchaseScreen, { msisdn, serviceType });
    await screen.findByText(text);
    expect(screen.queryAllByText('No data packages available.')).toHaveLength(emptyCards);
  });

  test.each([
    ['country', refuse(503)],
    ['zone', { status: 'ABROAD_WITH_NORMAL_PRICES', countryName: 'Switzerland', technicalZoneName: 'W' }],
  ])('says when the packages of a %s can’t be read', async (_, answer) => {
    const app = makeTestApp({
      ...subscription(),
      [status]: answer,
      [`${products}/offers/roaming/zones/W`]: [],
    });
    app.show(DataPurchaseScreen, { msisdn, countryIso: 'CH', selectedCountryName: 'Your account is locked' });
    await screen.findByText('Try again');
    expect(screen.queryByText(/locked/)).toBeNull();
    expect(screen.queryByText('No data packages available.')).toBeNull();
    expect(screen.queryByText('Loading...')).toBeNull();
  });

  test('waits for packages that the list of an earlier visit lacks, or says that they can’t be read', async () => {
    const path = `${products}/products` as const;
    const { answers, show } = makeTestApp({ ...subscription(), ...offers() });
    const { unmount } = show(DataPurchaseScreen, { msisdn });
    await screen.findByText('No data packages available.');
    unmount();
    await comeBackAfter(90);
    let answer = () => {};
    answers[path] = () => new Promise((resolve) => (answer = () => resolve(refuse(503))));
    show(DataPurchaseScreen, { msisdn });
    await screen.findByText('Invoice');
    expect(screen.queryByText('No data packages available.')).toBeNull();
    await act(async () => answer());
    Object.assign(answers, offers(family('DATAPACKAGES', 1, product(1))));
    await press('Try again');
    await screen.findByText('Package 1');
  });

  test('waits for a number that the list of an earlier visit lacks', async () => {
    const { answers, client, show } = makeTestApp({ [list]: neverAnswer });
    client.setQueryData(getGetMobileSubscriptionsQueryKey(), [], { updatedAt: 1 });
    const { unmount } = show(DataPurchaseScreen, { msisdn });
    expect(screen.queryByText(/pick a subscription/i)).toBeNull();
    unmount();
    await client.cancelQueries();
    answers[list] = refuse(503);
    show(DataPurchaseScreen, { msisdn });
    Object.assign(answers, subscription(), offers(family('DATAPACKAGES', 1, product(1))));
    await press('Try again');
    await screen.findByText('Package 1');
  });

  test('lets the customer choose a number, and not again on the way back', async () => {
    const { navigation, show } = makeTestApp(subscription());
    show(DataPurchaseScreen, {});
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectionSubscriptionScreen'));
    expect(navigation.getRootState()?.routes).toHaveLength(2);
  });

  test('sells the chosen number what the link was for', async () => {
    const { show, visits, wrapper } = makeTestApp(subscription());
    const link = { serviceType: 'SPEED_RELOAD', countryIso: 'CH', selectedCountryName: 'Switzerland' };
    show(DataPurchaseScreen, link).unmount();
    const { result } = renderHook(() => useOnSubscriptionPicked('hasDataPackages'), { wrapper });
    act(() => result.current?.(msisdn));
    expect(visits.at(-1)).toEqual(['DataPurchaseScreen', { ...link, msisdn }]);
  });
});

const countries = {
  'GET /countries/v1/countries': [
    { isoCodeAlpha2: 'SE', countryNameEnglish: 'Sweden', countryNameNorwegian: 'Sverige' },
    { isoCodeAlpha2: 'CH', countryNameEnglish: 'Switzerland', countryNameNorwegian: 'Sveits' },
  ],
};

test('a country leads to its data also after a reload, when no screen waits for the choice', async () => {
  const { show, visits } = makeTestApp(countries);
  show(CountryPickerScreen, { msisdn: '42000001' });
  await press('Sweden');
  const choice = { msisdn: '42000001', countryIso: 'SE', selectedCountryName: 'Sweden' };
  expect(visits).toEqual([['DataPurchaseScreen', choice]]);
});

test('countries are found by a part of their name in the app’s language', async () => {
  const { answers, client, navigation, show } = makeTestApp(countries);
  show(CountryPickerScreen, {});
  await screen.findByText('Switzerland');
  // The known ones can be searched also after a refresh has failed.
  answers['GET /countries/v1/countries'] = refuse();
  await act(() => client.refetchQueries());
  const search = async (text: string) => {
    const { headerSearchBarOptions } = navigation.getCurrentOptions() as {
      headerSearchBarOptions: { onChangeText: (event: object) => void };
    };
    act(() => headerSearchBarOptions.onChangeText({ nativeEvent: { text } }));
  };
  await search('SWE');
  screen.getByText('Sweden');
  expect(screen.queryByText('Switzerland')).toBeNull();
  await search('Sverige');
  screen.getByText('Nothing is here now');
});
