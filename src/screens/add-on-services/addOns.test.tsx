import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { startOfToday, startOfYesterday } from 'date-fns';
import { millisecondsInMinute } from 'date-fns/constants';
import { acceptTerms, isChecked, isDisabled, press, pressDisabled } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { CancelServiceScreen } from './cancelling/CancelServiceScreen';
import { ServiceDetailScreen } from './details/ServiceDetailScreen';
import { useImmediateOrder } from './details/useImmediateOrder';
import { ServicesShowMoreScreen } from './list/ServicesShowMoreScreen';
import { OrderServiceScreen } from './ordering/OrderServiceScreen';
import { CancelPrivatePayServiceScreen } from './private-pay/CancelPrivatePayServiceScreen';
import { makeFamily, monthly, msisdn, offer, productsPath } from './testing/productAnswers';

const orderPath = 'POST /mobile-subscription/v1/orders';

test('an order is sent once, for the price that was accepted', async () => {
  const { answers, client, show, visits, writes } = makeTestApp({
    [productsPath]: offer({ prices: monthly(49) }),
    'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn },
    [orderPath]: {},
  });
  const { unmount } = show(OrderServiceScreen, { msisdn, productId: 1 });
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
  answers[productsPath] = offer({ prices: monthly(59) });
  await act(() => client.refetchQueries());
  await waitFor(() => expect(isDisabled('Confirm purchase')).toBe(true));
  await acceptTerms();
  await press('Confirm purchase', 2);
  await waitFor(() => expect(visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]));
  expect(writes).toEqual([
    [
      orderPath,
      { msisdn, type: 'CHANGE_ADDON_PRODUCTS', productsToAdd: [{ productId: 1 }], productsToRemove: [] },
    ],
  ]);
  // The service doesn't list the order yet.
  unmount();
  show(ServicesShowMoreScreen, { msisdn });
  await act(() => client.refetchQueries());
  await screen.findByText('Ysmer');
  expect(screen.queryByText(/^Order for/)).toBeNull();
});

test.each([
  [
    'is listed after four minutes',
    [makeFamily({ orders: [{ status: 'NEW_OPEN', inventoryProductId: '11' }] })],
    [11],
    1,
  ],
  ['is never listed', [], [], 3],
])(
  'what takes the place of a service ordered just before, which %s, waits for it',
  async (_, inventory, removed, minutes) => {
    jest.useFakeTimers({ advanceTimers: true });
    const second = {
      productId: 2,
      productName: 'Kaltor',
      productRelations: { excludes: [{ productId: 1 }] },
    };
    const offers = [...offer({ prices: [] }).offers, ...offer(second, { productFamilyId: 8 }).offers];
    const { answers, client, show, writes } = makeTestApp({
      [productsPath]: { offers },
      'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn },
      [orderPath]: {},
    });
    const { unmount } = show(OrderServiceScreen, { msisdn, productId: 1 });
    await acceptTerms();
    await press('Confirm purchase');
    await waitFor(() => expect(writes).toHaveLength(1));
    unmount();
    show(OrderServiceScreen, { msisdn, productId: 2 });
    await act(() => client.refetchQueries());
    await screen.findByText('Ysmer will be removed when ordering this service');
    await act(() => jest.advanceTimersByTimeAsync(4 * millisecondsInMinute));
    expect(screen.queryByText('Confirm purchase')).toBeNull();
    answers[productsPath] = { offers, inventory };
    await act(() => jest.advanceTimersByTimeAsync(minutes * millisecondsInMinute));
    await acceptTerms();
    await press('Confirm purchase');
    const productsToRemove = removed.map((inventoryProductId) => ({ inventoryProductId }));
    await waitFor(() => expect(writes[1]?.[1]).toMatchObject({ productsToRemove }));
  },
);

test('nothing is ordered at the price of an earlier visit', async () => {
  const { show } = makeTestApp({
    [productsPath]: offer({ prices: monthly(49) }),
    'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn, isCorporate: true },
  });
  const { unmount } = show(OrderServiceScreen, { msisdn, productId: 1 });
  await screen.findByText('Confirm purchase');
  unmount();
  await comeBackAfter(90);
  show(OrderServiceScreen, { msisdn, productId: 1 });
  expect(isDisabled('Confirm purchase')).toBe(true);
  await waitFor(() => expect(isDisabled('Confirm purchase')).toBe(false));
});

test('a switch orders nothing that was free on an earlier visit, until its price is read again', async () => {
  const { answers, show, visits, writes } = makeTestApp({ [productsPath]: offer({ prices: monthly(0) }) });
  const { unmount } = show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('Off');
  unmount();
  await comeBackAfter(90);
  answers[productsPath] = refuse(400);
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await pressDisabled('Off');
  await screen.findByText('Refused');
  answers[productsPath] = offer({ prices: monthly(49) });
  await press('Try again');
  await press('Continue');
  expect(visits).toMatchObject([['OrderServiceScreen', { productId: 1 }]]);
  expect(writes).toEqual([]);
});

test.each([
  ['page', 'Nothing is here now', 'Monthly fee'],
  ['list', 'No services to show', 'Order for 49,-/mo.'],
])('a %s waits for what is newer than an earlier visit, or reads it again', async (place, none, found) => {
  const { answers, show } = makeTestApp({ [productsPath]: {} });
  const open = () =>
    place === 'page'
      ? show(ServiceDetailScreen, { msisdn, productId: 1 })
      : show(ServicesShowMoreScreen, { msisdn });
  const { unmount } = open();
  await screen.findByText(none);
  unmount();
  await comeBackAfter(90);
  let answer = () => {};
  answers[productsPath] = () => new Promise((resolve) => (answer = () => resolve(refuse())));
  open();
  expect(screen.queryByText(none)).toBeNull();
  await act(async () => answer());
  answers[productsPath] = offer({ prices: monthly(49) });
  await press('Try again');
  await screen.findByText(found);
});

test('a service can be switched off at any time, so nobody is told that its price can’t be read again', async () => {
  const orders = [{ status: 'NO_CHANGE', inventoryProductId: '11' }];
  const inventory = [makeFamily({ isCancellable: true, orders })];
  const { answers, show } = makeTestApp({ [productsPath]: { inventory } });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('On');
  answers[productsPath] = refuse(400);
  await comeBackAfter(90);
  expect(isDisabled('On')).toBe(false);
  expect(screen.queryByText('Refused')).toBeNull();
});

test('a cancelled service can’t be cancelled again before the service API lists the order', async () => {
  const owned = makeFamily({
    isCancellable: true,
    orders: [{ status: 'NO_CHANGE', inventoryProductId: '11' }],
  });
  const app = makeTestApp({ [productsPath]: { inventory: [owned] }, [orderPath]: {} });
  const below = [{ name: 'SubscriptionOverview' }, { name: 'ServiceDetailScreen' }];
  const { unmount } = app.show(CancelServiceScreen, { msisdn, productId: 1 }, { below });
  await press('Cancel');
  await waitFor(() => expect(app.visits).toHaveLength(1));
  expect(app.getStack()).toEqual(['SubscriptionOverview', 'CancelServiceScreen', 'FeedbackScreen']);
  unmount();
  app.show(CancelServiceScreen, { msisdn, productId: 1 });
  await act(() => app.client.refetchQueries());
  expect(isDisabled('Cancel')).toBe(true);
});

test('what an order takes the place of is being cancelled from then on', async () => {
  const replaced = {
    productId: 2,
    productName: 'Kaltor',
    isCancellable: true,
    orders: [{ inventoryProductId: '21' }],
  };
  const { client, show, writes } = makeTestApp({
    [productsPath]: {
      ...offer({ productRelations: { excludes: [{ productId: 2 }] } }),
      inventory: [makeFamily(replaced, { productFamilyId: 8 })],
    },
    'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn },
    [orderPath]: {},
  });
  const { unmount } = show(OrderServiceScreen, { msisdn, productId: 1 });
  await screen.findByText('Kaltor will be removed when ordering this service');
  await acceptTerms();
  await press('Confirm purchase');
  await waitFor(() =>
    expect(writes).toMatchObject([[orderPath, { productsToRemove: [{ inventoryProductId: 21 }] }]]),
  );
  unmount();
  show(CancelServiceScreen, { msisdn, productId: 2 });
  await act(() => client.refetchQueries());
  expect(isDisabled('Cancel')).toBe(true);
});

test('after a reload, the page of a sent order leads to the owned product', async () => {
  const { show, visits } = makeTestApp({
    [productsPath]: { inventory: [makeFamily({ orders: [{ status: 'NEW_OPEN' }] })] },
    'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn },
  });
  show(OrderServiceScreen, { msisdn, productId: 1 });
  await waitFor(() => expect(visits).toMatchObject([['ServiceDetailScreen', { msisdn, productId: 1 }]]));
});

test('a switch goes back when the service refuses, and can be pressed again', async () => {
  const { answers, show, writes } = makeTestApp({ [productsPath]: offer({ prices: [] }) });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await press('Off');
  await waitFor(() => expect(isChecked('Off')).toBe(false));
  answers[orderPath] = {};
  answers[productsPath] = {
    inventory: [
      makeFamily({ isCancellable: true, orders: [{ status: 'NO_CHANGE', inventoryProductId: '11' }] }),
    ],
  };
  await press('Off');
  await waitFor(() => expect(isChecked('On')).toBe(true), { timeout: 10_000 });
  expect(writes).toHaveLength(2);
});

test('a switch can’t be pressed again before its order has been read', async () => {
  jest.useFakeTimers();
  const { wrapper, writes } = makeTestApp({ [orderPath]: {} });
  const failed = { isError: true };
  const refetch = jest.fn(async () => ({ isError: false }));
  refetch.mockResolvedValueOnce(failed).mockResolvedValueOnce(failed);
  const { result } = renderHook(() => useImmediateOrder(msisdn, refetch), { wrapper });
  const change = () => act(async () => result.current.change({ name: 'Ysmer', productId: 1 }));
  await change();
  await act(() => jest.advanceTimersByTimeAsync(6500));
  await change();
  expect([result.current.isBusy, writes.length]).toEqual([true, 1]);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([result.current.isBusy, refetch.mock.calls.length]).toEqual([false, 3]);
});

test.each([
  ['on', 'Off', offer({ prices: [] }), { productsToAdd: [{ productId: 1 }], productsToRemove: [] }],
  [
    'off',
    'On',
    {
      inventory: [
        makeFamily({ isCancellable: true, orders: [{ status: 'NO_CHANGE', inventoryProductId: '11' }] }),
      ],
    },
    { productsToAdd: [], productsToRemove: [{ inventoryProductId: 11 }] },
  ],
])(
  'a service that is switched %s doesn’t seem unchanged while the service API tells its old state',
  async (_, before, answer, order) => {
    jest.useFakeTimers({ advanceTimers: true });
    const { show, writes } = makeTestApp({ [productsPath]: answer, [orderPath]: {} });
    show(ServiceDetailScreen, { msisdn, productId: 1 });
    await press(before);
    await waitFor(() => expect(writes).toMatchObject([[orderPath, order]]));
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    screen.getByLabelText('Loading...');
    expect(screen.queryByText(before)).toBeNull();
  },
);

test('of several alternatives, one that costs money or takes away more is ordered on its own page', async () => {
  const family = { isSwitchable: true, isToggleable: true, isMutuallyExclusive: true };
  const orders = [{ status: 'NO_CHANGE', inventoryProductId: '11' }];
  const owned = makeFamily({ prices: [], orders }, family);
  const other = makeFamily({ productId: 9, productName: 'Kaltor', orders }, { productFamilyId: 8 });
  const alternative = (productId: number, productName: string, price: number, ...excluded: number[]) => ({
    productId,
    productName,
    prices: monthly(price),
    productRelations: { excludes: [1, ...excluded].map((id) => ({ productId: id })) },
  });
  const alternatives = [alternative(2, 'Plus', 29), alternative(3, 'Block', 0, 9), alternative(4, 'None', 0)];
  const { show, visits, writes } = makeTestApp({
    [productsPath]: {
      inventory: [owned, other],
      offers: [{ ...makeFamily({}, family), products: alternatives }],
    },
    [orderPath]: {},
  });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('29,-/mo.');
  await press('Plus');
  await press('Block');
  const order = { msisdn, familyId: 7 };
  expect(visits).toEqual([
    ['OrderServiceScreen', { ...order, productId: 2, productName: 'Plus' }],
    ['OrderServiceScreen', { ...order, productId: 3, productName: 'Block' }],
  ]);
  expect(writes).toEqual([]);
  await press('None');
  await waitFor(() => expect(writes).toMatchObject([[orderPath, { productsToAdd: [{ productId: 4 }] }]]));
});

test('an alternative that is still being cancelled blocks no other, and costs what its new offer says', async () => {
  const family = { isSwitchable: true, isToggleable: true, isMutuallyExclusive: true };
  const usual = makeFamily(
    { prices: [], orders: [{ status: 'NO_CHANGE', inventoryProductId: '11' }] },
    family,
  );
  const plus = (value: number) => ({ productId: 2, productName: 'Plus', prices: monthly(value) });
  const orders = [{ status: 'REMOVE_CANCEL', inventoryProductId: '12' }];
  const none = { productId: 3, productName: 'None' };
  const leaving = [plus(15), none].map((product) => ({ ...product, orders }));
  const offers = (...products: object[]) => [{ ...makeFamily({}, family), products }];
  const { answers, show, visits } = makeTestApp({
    [productsPath]: {
      inventory: [{ ...usual, products: [...usual.products, ...leaving] }],
      offers: offers(plus(29)),
    },
  });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('29,-/mo.');
  expect(['Ysmer', 'Plus', 'None'].map(isDisabled)).toEqual([false, false, true]);
  await press('Plus');
  expect(visits).toMatchObject([['OrderServiceScreen', { productId: 2 }]]);
  answers[productsPath] = { inventory: [usual], offers: offers(plus(29), none) };
  await waitFor(() => expect(isDisabled('None')).toBe(false));
});

test.each([
  ['NO_CHANGE', true],
  ['CHANGE_ALTER', true],
  ['REMOVE_CANCEL', false],
])(
  'the list never offers an owned service; with the order %s it can be cancelled: %s',
  async (status, canCancel) => {
    const owned = {
      prices: monthly(49),
      isCancellable: true,
      orders: [{ status, inventoryProductId: '11' }],
    };
    const { show } = makeTestApp({ [productsPath]: { inventory: [makeFamily(owned)] } });
    show(ServicesShowMoreScreen, { msisdn });
    await screen.findByText('Ysmer');
    expect(screen.queryByText(/^Order/)).toBeNull();
    expect(screen.queryByText('Cancel') !== null).toBe(canCancel);
  },
);

test.each([
  ['this month', 30, 'Half price', 49, 'Normal price 49,-/mo.'],
  ['next month', 31, '1 month Half price', 49.5, 'Ordinary price 49,50/mo.'],
  ['in 9999, so never', 2_912_000, 'Half price', 49, 'Normal price 49,-/mo.'],
])('a discount that ends %s', async (_, days, text, price, ordinary) => {
  jest.useFakeTimers({ now: new Date(2026, 9, 1), doNotFake: ['setTimeout', 'setInterval'] });
  const discount = { discountName: 'Half price', validTo: new Date(2026, 9, 1 + days), isSubscribed: false };
  const { show } = makeTestApp({ [productsPath]: offer({ prices: monthly(price), discounts: [discount] }) });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText(text);
  screen.getByText(ordinary);
});

test('the end of a campaign has its day before its month in English too', async () => {
  jest.useFakeTimers({ now: new Date(2026, 9, 1), doNotFake: ['setTimeout', 'setInterval'] });
  const discounts = [{ discountName: 'Half price', validTo: new Date(2027, 0, 4), isSubscribed: true }];
  const owned = { prices: monthly(49), discounts, orders: [{ status: 'NO_CHANGE' }] };
  const { show } = makeTestApp({ [productsPath]: { inventory: [makeFamily(owned)] } });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText(/Campaign ends 04\.01\.2027/);
});

test('what is paid once names no price of 0 a month, even if its data is new each month', async () => {
  const prices = [
    ...monthly(0),
    { type: 'STARTUP_LIST_PRICE', value: 99 },
    { type: 'STARTUP_DISCOUNTED_PRICE', value: 49 },
  ];
  const discounts = [{ discountName: 'Half price', isSubscribed: false }];
  const { show } = makeTestApp({ [productsPath]: offer({ prices, discounts }) });
  show(ServiceDetailScreen, { msisdn, productId: 1, isMonthlyPrice: true });
  await screen.findByText('Half price');
  screen.getByText('49,-');
  expect(screen.queryByText(/0,-/)).toBeNull();
});

test('the business network security is ordered like other add-ons, and then has a page of its own', async () => {
  const productId = 53792;
  const { answers, client, show } = makeTestApp({
    [productsPath]: offer({ productId, prices: monthly(79) }),
  });
  show(ServiceDetailScreen, { msisdn, productId });
  await screen.findByText('Continue');
  answers[productsPath] = { inventory: [makeFamily({ productId, orders: [{ status: 'NEW_OPEN' }] })] };
  await act(() => client.refetchQueries());
  expect(screen.queryByText('Security filter')).toBeNull();
  for (const status of ['NO_CHANGE', 'CHANGE_ALTER', 'REMOVE_CANCEL'] as const) {
    answers[productsPath] = { inventory: [makeFamily({ productId, orders: [{ status }] })] };
    await act(() => client.refetchQueries());
    await screen.findByText('Security filter');
  }
  expect(screen.queryByText('Continue')).toBeNull();
});

test('a product with a hidden price is ordered on the confirmation screen, not with a switch', async () => {
  const { show } = makeTestApp({ [productsPath]: offer({ businessPricesAreHidden: true }) });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('Continue');
  expect(screen.queryByRole('switch')).toBeNull();
  expect(document.body.textContent).not.toMatch(/\d,-/);
});

test('a service’s page names a discount until its last day is over', async () => {
  const discounts = [
    { discountName: 'Autumn', validTo: startOfToday(), isSubscribed: false },
    { discountName: 'Summer', validTo: startOfYesterday(), isSubscribed: false },
  ];
  const { show } = makeTestApp({ [productsPath]: offer({ prices: monthly(49), discounts }) });
  show(ServiceDetailScreen, { msisdn, productId: 1 });
  await screen.findByText('Autumn');
  expect(screen.queryByText('Summer')).toBeNull();
});

test('a free service that takes the place of another is no switch: its page names what is lost', async () => {
  const prices = [...monthly(0), { type: 'STARTUP_LIST_PRICE', value: 0 }];
  const excludes = [{ productId: 2 }, { productId: 3 }];
  // Only just ordered, it has no inventory id yet.
  const owned = { productId: 2, productName: 'Kaltor', orders: [{ status: 'NEW_OPEN' }] };
  const leaving = { productId: 3, productName: 'Skedra', orders: [{ status: 'REMOVE_CANCEL' }] };
  const { show } = makeTestApp({
    [productsPath]: {
      ...offer({ prices, productRelations: { excludes } }),
      inventory: [makeFamily(owned), makeFamily(leaving)],
    },
  });
  show(ServiceDetailScreen, { msisdn, productId: 1, isMonthlyPrice: true });
  await screen.findByText('Kaltor will be removed when ordering this service');
  await screen.findByText('Continue');
  screen.getByText('Monthly fee');
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.queryByText(/^Skedra/)).toBeNull();
});

test.each([
  ['details', ServiceDetailScreen, 'Cannot be canceled'],
  ['cancellation', CancelServiceScreen, 'Nothing is here now'],
  ['list', ServicesShowMoreScreen, 'No services to show'],
  ['private payment', CancelPrivatePayServiceScreen, 'Something went wrong when trying to find'],
])('%s: a failed read shows an error with a retry', async (_, Screen, wrong) => {
  const { answers, show } = makeTestApp({ 'GET /employee-payment/v1/agreement': refuse(404) });
  show(Screen as typeof CancelServiceScreen, { msisdn, productId: 1 });
  await screen.findByText('Refused');
  expect(screen.queryByText(new RegExp(wrong))).toBeNull();
  answers[productsPath] = {};
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Refused')).toBeNull());
});
