import { act, screen, waitFor } from '@testing-library/react';
import { aal3 } from '@/access/acrValues';
import { getGetAllProductsQueryKey, getGetPricesQueryKey } from '@/api-client';
import type { AuthRecord } from '@/core/preferences/schema';
import { acceptTerms, isDisabled, press, pressDisabled } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { OrderSimCardScreen } from '../order/OrderSimCardScreen';
import { ReplaceSimCardScreen } from './ReplaceSimCardScreen';

const path = '/mobile-subscription/v1/tel:42000001';
const prices = { prices: [{ type: 'REPLACEMENT_E_SIMCARD_FEE' as const, price: 99 }], campaigns: [] };

function show(answers: Answers) {
  const app = makeTestApp({
    'GET /handsets/v1/': [],
    [`GET ${path}`]: { roles: [] },
    [`POST ${path}/simcards`]: {},
    ...answers,
  });
  app.show(ReplaceSimCardScreen, { msisdn: '42000001', newSimSupport: 'ESIM' });
  return app;
}

const confirm = async () => {
  await acceptTerms();
  await press('Confirm', 2);
};

test('the fee shows also where nobody knows the user’s name', async () => {
  const { visits, writes } = show({ [`GET ${path}/prices`]: prices });
  await screen.findByText('99,-');
  screen.getByText('420 00 001');
  await confirm();
  const card = { msisdnForSimCard: '42000001', simCardForm: 'ESIM', addressType: 'RESIDENCE' };
  await waitFor(() => expect(writes).toEqual([[`POST ${path}/simcards`, card]]));
  expect(visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]);
});

test('nothing is ordered while the fee can’t be read', async () => {
  const { writes } = show({ [`GET ${path}/user`]: { firstName: 'Ada', lastName: 'Li' } });
  await screen.findByText('Try again');
  screen.getByText('Unknown');
  screen.getByText('Establishment fee');
  await acceptTerms();
  await pressDisabled('Confirm');
  expect(writes).toEqual([]);
});

const product = {
  productId: 1,
  productName: 'Twin SIM',
  sortOrder: 1,
  orderableInstances: [{ index: 1, prices: [{ type: 'MONTHLY_LIST_PRICE', value: 49 }] }],
};
const products = { offers: [{ productFamilyId: 7, sortOrder: 1, products: [product] }] };
const productsPath = 'GET /mobile-product/v2/tel:42000001/products';

test.each([
  ['fee for a new card', ReplaceSimCardScreen, `GET ${path}/prices`],
  ['fee for an extra card', OrderSimCardScreen, `GET ${path}/prices`],
  ['monthly price of an extra card', OrderSimCardScreen, productsPath],
] as const)('a %s from an earlier visit must be read again before an order', async (_, Screen, read) => {
  const known = { [`GET ${path}/prices`]: prices, [productsPath]: products };
  let answer = (_answer: unknown) => {};
  const { answers, client, show } = makeTestApp({
    [`GET ${path}`]: { roles: [] },
    ...known,
    [read]: () => new Promise((resolve) => (answer = resolve)),
  });
  client.setQueryData(getGetPricesQueryKey('tel:42000001'), prices, { updatedAt: 1 });
  client.setQueryData(getGetAllProductsQueryKey('tel:42000001'), products, { updatedAt: 1 });
  show(Screen, { msisdn: '42000001', newSimSupport: 'ESIM', productId: 1, newSimType: 'TWIN' });
  await screen.findByText('99,-');
  await acceptTerms();
  expect(isDisabled('Confirm')).toBe(true);
  await act(async () => answer(refuse()));
  expect(isDisabled('Confirm')).toBe(true);
  answers[read] = known[read];
  await press('Try again');
  expect(isDisabled('Confirm')).toBe(false);
});

test('an extra card that an employer paid for on an earlier visit is read again before an order', async () => {
  const offer = (facts: object) => ({
    offers: [{ ...products.offers[0], products: [{ ...product, ...facts }] }],
  });
  const { answers, client, show, writes } = makeTestApp({
    [`GET ${path}`]: { roles: [], isCorporate: true },
    [`GET ${path}/prices`]: prices,
    [productsPath]: refuse(),
  });
  const earlier = offer({ businessPricesAreHidden: true }) as never;
  client.setQueryData(getGetAllProductsQueryKey('tel:42000001'), earlier, { updatedAt: 1 });
  show(OrderSimCardScreen, { msisdn: '42000001', newSimSupport: 'ESIM', productId: 1, newSimType: 'TWIN' });
  await screen.findByText('Try again');
  await pressDisabled('Confirm');
  expect(writes).toEqual([]);
  answers[productsPath] = offer({ businessPricesAreHidden: true, mustBePaidPrivately: true });
  await press('Try again');
  await screen.findByText('49,-/mo.');
  expect(isDisabled('Confirm')).toBe(true);
});

test('an extra card that wasn’t offered on an earlier visit is waited for', async () => {
  let answer = (_answer: unknown) => {};
  const { client, show } = makeTestApp({
    [`GET ${path}`]: { roles: [] },
    [`GET ${path}/prices`]: prices,
    [productsPath]: () => new Promise((resolve) => (answer = resolve)),
  });
  client.setQueryData(getGetAllProductsQueryKey('tel:42000001'), { offers: [] }, { updatedAt: 1 });
  show(OrderSimCardScreen, { msisdn: '42000001', newSimSupport: 'ESIM', productId: 1, newSimType: 'TWIN' });
  await screen.findByText('99,-');
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer({ offers: [] }));
  screen.getByText('Nothing is here now');
  await act(async () => screen.getByText('Refresh the content').click());
  await act(async () => answer(products));
  screen.getByText('Confirm');
});

test.each([
  ['is ordered after the BankID login', 49, 1],
  ['isn’t, if its price has risen meanwhile', 59, 0],
])('an extra card whose terms were accepted %s', async (_, value, orders) => {
  const order = 'POST /mobile-order/v2/order';
  const { client, navigation, preferences, show, writes } = makeTestApp({
    [`GET ${path}`]: { roles: [] },
    [`GET ${path}/prices`]: prices,
    [productsPath]: products,
    [`${order}/validate`]: { bankIdAccessTokenRequired: true },
    [order]: {},
  });
  show(OrderSimCardScreen, { msisdn: '42000001', newSimSupport: 'ESIM', productId: 1, newSimType: 'TWIN' });
  await screen.findByText('99,-');
  await confirm();
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Intro'));
  const orderableInstances = [{ index: 1, prices: [{ type: 'MONTHLY_LIST_PRICE', value }] }];
  const offers = [{ ...products.offers[0], products: [{ ...product, orderableInstances }] }];
  act(() => client.setQueryData(getGetAllProductsQueryKey('tel:42000001'), { offers } as never));
  const accessToken = `.${btoa(JSON.stringify({ acr: aal3 }))}.`;
  act(() => preferences.set('auth', { accessToken } as AuthRecord));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(writes.filter(([request]) => request === order)).toHaveLength(orders));
});

test.each([
  ['company hides its prices', refuse(403, { errorCode: 1 }), 0],
  ['price list lacks the fee', { prices: [], campaigns: [] }, 1],
])('a customer whose %s gets a new card all the same', async (_, answer, unknownFees) => {
  const { writes } = show({ [`GET ${path}/prices`]: answer });
  await acceptTerms();
  await waitFor(() => expect(isDisabled('Confirm')).toBe(false));
  expect(screen.queryAllByText('Unknown')).toHaveLength(unknownFees);
  expect(screen.queryByText('Try again')).toBeNull();
  await press('Confirm', 2);
  await waitFor(() => expect(writes).toHaveLength(1));
});

test('while the subscription can’t be read, nobody agrees to terms that may not apply', async () => {
  const { answers } = show({ [`GET ${path}/prices`]: prices, [`GET ${path}`]: undefined });
  await screen.findByText('Try again');
  expect(screen.queryByText('Confirm')).toBeNull();
  answers[`GET ${path}`] = { roles: [], texts: [{ type: 'TERMS_AND_CONDITIONS', value: 'Own terms' }] };
  await press('Try again');
  await screen.findByText('Own terms');
  screen.getByText('Confirm');
});
