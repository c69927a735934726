import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { ServiceDetailScreen } from '@/screens/add-on-services/details/ServiceDetailScreen';
import { useSend } from '@/screens/shared/changing/useSend';
import { isChecked, isDisabled, press, pressDisabled } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { NuvelSurfOverviewFFScreen } from './NuvelSurfOverviewFFScreen';

const numbers = ['42000001', '42000002', '42000003'] as const;
const subscriptions = numbers.map((msisdn, index) => ({
  msisdn,
  subscriptionId: index,
  subscriptionType: index === 2 ? 'MBB' : 'VOICE',
  roles: ['USER'],
}));
const users = Object.fromEntries(
  numbers.map((msisdn, index) => [
    `GET /mobile-subscription/v1/tel:${msisdn}/user`,
    { firstName: ['Nora', 'Jonas', 'Emil'][index], lastName: 'Fjell' },
  ]),
);

const level = (productId: number, productName: string, sortOrder: number) => ({
  productId,
  productName,
  sortOrder,
  texts: [],
});
const [none, usual] = [level(1, 'No filter', 1), level(2, 'Filter', 2)];
const order = (status: string) => ({ orders: [{ status, inventoryProductId: '1' }] });
const offer = { orderableInstances: [{ index: 1, prices: [] }] };
const choice = { isSwitchable: true, isToggleable: true, isMutuallyExclusive: true };
const texts = [{ type: 'SUBSCRIPTION_FAMILY_BODYTEXT', value: '<p>Stops <b>fraud</b></p>' }];
const family = (products: object[]) => [{ productFamilyId: 787, ...choice, texts, products }];
const withFilter = {
  inventory: family([{ ...usual, ...order('NO_CHANGE') }]),
  offers: family([{ ...none, ...offer }]),
};
const withoutFilter = {
  inventory: family([
    { ...none, ...order('NEW_OPEN') },
    { ...usual, ...order('REMOVE_CANCEL') },
  ]),
};

const productsOf = (msisdn: string) => `GET /mobile-product/v2/tel:${msisdn}/products` as const;
const orderFor = (msisdn: string) => `POST /mobile-product/v2/tel:${msisdn}/inventory` as const;
const makeApp = (answers = {}) => {
  const app = makeTestApp({
    'GET /mobile-subscription/v1/': subscriptions,
    ...users,
    [productsOf(numbers[0])]: withFilter,
    [productsOf(numbers[1])]: withFilter,
    ...answers,
  });
  app.preferences.set('onboardingValues', { primaryMobileSubscription: numbers[1] });
  return app;
};

test('the primary number comes first and expanded, and stays while one that failed is read again', async () => {
  const app = makeApp({ [productsOf(numbers[0])]: refuse(400) });
  app.show(NuvelSurfOverviewFFScreen);
  await screen.findByText('Refused');
  let answer = (_products: object) => {};
  app.answers[productsOf(numbers[0])] = new Promise<object>((resolve) => {
    answer = resolve;
  });
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Refused')).toBeNull());
  screen.getByText('Jonas Fjell');
  await act(async () => answer(withFilter));
  await screen.findByText('Nora Fjell');
  expect(screen.getAllByText(/ Fjell$/).map(({ textContent }) => textContent)).toEqual([
    'Jonas Fjell',
    'Nora Fjell',
  ]);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(app.requests).not.toContain(productsOf(numbers[2]));
});

test('the only number that can have the protection shows its levels without a name', async () => {
  makeApp({ [productsOf(numbers[0])]: {} }).show(NuvelSurfOverviewFFScreen);
  expect(await screen.findAllByRole('radio')).toHaveLength(2);
  screen.getByText('Stops fraud');
  expect(screen.queryByText('Jonas Fjell')).toBeNull();
});

/** A single number shows its levels without a header. */
const onlyOne = { 'GET /mobile-subscription/v1/': subscriptions.slice(1, 2) };

test.each([
  ['number', 'GET /mobile-subscription/v1/', []],
  ['protection', productsOf(numbers[1]), {}],
])('a first %s that is newer than an earlier visit is waited for', async (_, request, earlier) => {
  const app = makeApp({ ...onlyOne, [request]: earlier });
  const { unmount } = app.show(NuvelSurfOverviewFFScreen);
  await screen.findByText('Nothing is here now');
  unmount();
  await comeBackAfter(90);
  Object.assign(app.answers, onlyOne, { [productsOf(numbers[1])]: withFilter });
  app.show(NuvelSurfOverviewFFScreen);
  expect(screen.queryByText('Nothing is here now')).toBeNull();
  await screen.findAllByRole('radio');
});

test('a level that is free for a while names what it costs afterwards', async () => {
  const prices = [
    { type: 'MONTHLY_LIST_PRICE', value: 29 },
    { type: 'MONTHLY_DISCOUNTED_PRICE', value: 0 },
  ];
  const offers = family([{ ...none, orderableInstances: [{ index: 1, prices }] }]);
  makeApp({ ...onlyOne, [productsOf(numbers[1])]: { ...withFilter, offers } }).show(
    NuvelSurfOverviewFFScreen,
  );
  await screen.findByText('0,-/mo.');
  screen.getByText('*Ordinary 29,-/mo.');
});

const atPrice = (value: number) => {
  const prices = [{ type: 'MONTHLY_LIST_PRICE', value }];
  return { ...withFilter, offers: family([{ ...none, orderableInstances: [{ index: 1, prices }] }]) };
};

test('a level that is being cancelled names the price at which it can be ordered again', async () => {
  const inventory = family([
    { ...usual, ...order('NO_CHANGE') },
    { ...none, ...order('REMOVE_CANCEL') },
  ]);
  makeApp({ ...onlyOne, [productsOf(numbers[1])]: { ...atPrice(29), inventory } }).show(
    NuvelSurfOverviewFFScreen,
  );
  await screen.findByText('29,-/mo.');
  expect([isChecked('Filter'), isChecked('No filter')]).toEqual([true, false]);
});

test('a level can’t be ordered at the price of an earlier visit, whose names are good enough', async () => {
  const app = makeApp({ ...onlyOne, [productsOf(numbers[1])]: atPrice(15) });
  const { unmount } = app.show(NuvelSurfOverviewFFScreen);
  await screen.findByText('15,-/mo.');
  unmount();
  await comeBackAfter(90);
  app.answers[productsOf(numbers[1])] = atPrice(29);
  app.answers[`GET /mobile-subscription/v1/tel:${numbers[1]}/user`] = refuse();
  app.show(NuvelSurfOverviewFFScreen);
  screen.getByText('15,-/mo.');
  expect(isDisabled('No filter')).toBe(true);
  await screen.findByText('29,-/mo.');
  expect(isDisabled('No filter')).toBe(false);
  expect(screen.queryByText('Refused')).toBeNull();
});

test('a chosen level is locked at first, and shown before the service has activated it', async () => {
  const app = makeApp({ ...onlyOne, [productsOf(numbers[1])]: atPrice(15), [orderFor(numbers[1])]: {} });
  app.show(NuvelSurfOverviewFFScreen);
  await waitFor(() => expect(isChecked('Filter')).toBe(true), { timeout: 10_000 });
  await press('No filter', 2);
  await waitFor(() => expect([isChecked('No filter'), isDisabled('No filter')]).toEqual([true, true]));
  await waitFor(() => expect(isDisabled('No filter')).toBe(false), { timeout: 9000 });
  expect([isChecked('No filter'), isChecked('Filter')]).toEqual([true, false]);
  screen.getByText('15,-/mo.');
  app.answers[productsOf(numbers[1])] = withoutFilter;
  await act(() => app.client.refetchQueries());
  expect(isChecked('No filter')).toBe(true);
  expect(app.writes).toEqual([[orderFor(numbers[1]), { addProductIds: '1' }]]);
}, 25_000);

test('a level that is being replaced can be chosen again, and stays chosen', async () => {
  const app = makeApp({
    ...onlyOne,
    [productsOf(numbers[1])]: withoutFilter,
    [orderFor(numbers[1])]: {},
  });
  app.show(NuvelSurfOverviewFFScreen);
  await press('Filter');
  await waitFor(() => expect(app.writes).toHaveLength(1));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect([isChecked('Filter'), isChecked('No filter')]).toEqual([true, false]);
  const orders = [...order('REMOVE_CANCEL').orders, ...order('NEW_OPEN').orders];
  app.answers[productsOf(numbers[1])] = {
    inventory: family([
      { ...none, ...order('REMOVE_CANCEL') },
      { ...usual, orders },
    ]),
  };
  await act(() => app.client.refetchQueries());
  expect([isChecked('Filter'), isChecked('No filter')]).toEqual([true, false]);
});

test('until the service lists it, an ordered level stands once on its own page, as the chosen one', async () => {
  const app = makeApp({ ...onlyOne, [orderFor(numbers[1])]: {} });
  const { unmount } = app.show(NuvelSurfOverviewFFScreen);
  await press('No filter');
  await waitFor(() => expect(app.writes).toHaveLength(1));
  unmount();
  app.show(ServiceDetailScreen, { msisdn: numbers[1], productId: usual.productId });
  await waitFor(() => expect(isChecked('No filter')).toBe(true));
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('a level is locked while another page changes the services of its number', async () => {
  const app = makeApp();
  const elsewhere = renderHook(() => useSend(`services of ${numbers[1]}`, []), { wrapper: app.wrapper });
  app.show(NuvelSurfOverviewFFScreen);
  await screen.findByText('Nora Fjell');
  let finish = () => {};
  const change = new Promise<void>((resolve) => {
    finish = resolve;
  });
  act(() => elsewhere.result.current.run({ send: () => change }));
  expect(isDisabled('No filter')).toBe(true);
  await pressDisabled('No filter');
  expect(app.writes).toEqual([]);
  await act(async () => finish());
  await waitFor(() => expect(isDisabled('No filter')).toBe(false));
});

test('after a refusal the old level is selected again, with the reason in a snack, and the new one can be retried', async () => {
  const app = makeApp({
    ...onlyOne,
    [orderFor(numbers[1])]: refuse(400, { description: 'Not today' }),
  });
  const showSnack = jest.spyOn(app.locator.getSnackService(), 'showSnack');
  app.show(NuvelSurfOverviewFFScreen);
  for (const times of [1, 2]) {
    await press('No filter');
    await waitFor(() => expect(showSnack).toHaveBeenCalledTimes(times));
    await waitFor(() => expect([isChecked('Filter'), isDisabled('No filter')]).toEqual([true, false]));
  }
  expect(showSnack).toHaveBeenLastCalledWith(['Error', 'Not today']);
});
