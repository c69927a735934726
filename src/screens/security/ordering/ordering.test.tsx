import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { addMinutes, addMonths } from 'date-fns';
import {
  getGetConsumerProductsQueryKey,
  useGetConsumerProducts,
  useGetSubscribedSubscriptions,
} from '@/api-client';
import { secondsNow } from '@/platform/clock';
import { acceptTerms, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { CancelSecuritySubscriptionScreen } from './CancelSecuritySubscriptionScreen';
import { OrderInfoSecuritySubscriptionScreen } from './OrderInfoSecuritySubscriptionScreen';
import { OrderSecuritySubscriptionScreen } from './OrderSecuritySubscriptionScreen';

const [nuvel, basis, insurance] = [78570, 78565, 78557];
const products = '/security-subscriptions/v1/products';
const offers = `GET ${products}/offers` as const;

const offersOf = (productOfferId: number, campaign = {}) => ({
  offersAsUser: [
    {},
    { products: [{ productOfferId, productName: 'Offer', listPrices: [], discounts: [campaign] }] },
  ],
});
const result = (id: number, ...priceChanges: object[]) => ({
  orders: [{ productOfferId: String(id), publicName: 'Safety', priceChanges }],
  removes: [],
});
const monthly = { priceType: 'MONTHLY_LIST_PRICE', price: 49, listPrice: 129 };
const request = (isValidation: boolean, productOfferId: number) => ({
  isValidation,
  productOrders: [{ actionType: 'NEW', parameters: [], productOfferId }],
});

test.each([
  ['a package', basis, true, 'SecuritySubscriptionOverviewScreen'],
  ['an insurance', insurance, false, 'popToTop'],
])(
  '%s is checked, then ordered once; only a package brings its VPN',
  async (_, id, isPackage, nextScreen) => {
    const app = makeTestApp({ [offers]: offersOf(id), [`POST ${products}`]: result(id, monthly) });
    app.preferences.set('nuvelWiFi', 'radirOduz');
    const steps: string[] = [];
    jest.spyOn(app.vpn, 'logout').mockImplementation(async () => {
      steps.push(`logout with ${Object.keys(app.preferences.get('recentlyOrderedInventoryIds'))}`);
      return true;
    });
    jest.spyOn(app.vpn, 'setNuvelProduct').mockImplementation((product) => void steps.push(`to ${product}`));
    const below = [{ name: 'SecurityScreen' }, { name: 'OrderInfoSecuritySubscriptionScreen' }];
    app.show(OrderSecuritySubscriptionScreen, { productOfferId: id }, { below });
    await screen.findByText('49,- kr');
    expect(isDisabled('Confirm purchase')).toBe(true);
    await acceptTerms();
    await waitFor(() => expect(isDisabled('Confirm purchase')).toBe(false));
    await press('Confirm purchase', 2);
    await waitFor(() =>
      expect(app.visits).toMatchObject([
        ['FeedbackScreen', { status: 'success', title: 'Safety', nextScreen }],
      ]),
    );
    // The page with the offer is closed, as it would offer again what has just been bought.
    expect(app.getStack()).toEqual(['SecurityScreen', 'OrderSecuritySubscriptionScreen', 'FeedbackScreen']);
    expect(app.writes).toEqual([
      [`POST ${products}`, request(true, id)],
      [`POST ${products}`, request(false, id)],
    ]);
    expect(steps).toEqual(isPackage ? [`logout with ${id}`, 'to nuvel'] : []);
    expect(app.preferences.get('nuvelWiFi')).toBe(isPackage ? 'nuvel' : 'radirOduz');
  },
);

test('a change is ordered for the existing subscription; a refusal changes nothing', async () => {
  const change = `POST ${products}/S1` as const;
  const app = makeTestApp({
    [`GET ${products}/S1/offers`]: offersOf(nuvel),
    [change]: ({ body }: { body: unknown }) =>
      (body as { isValidation: boolean }).isValidation
        ? result(nuvel, monthly, { priceType: 'STARTUP_LIST_PRICE', price: 99 })
        : refuse(400, { description: 'Not today' }),
  });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel, subscriptionId: 'S1' });
  await acceptTerms();
  await screen.findByText('49,- kr');
  // What is paid once, and its total.
  expect(screen.getAllByText('99,- kr')).toHaveLength(2);
  await press('Confirm purchase');
  await waitFor(() =>
    expect(app.visits).toMatchObject([
      [
        'FeedbackScreen',
        { status: 'critical', title: 'Safety', description: 'Not today', nextScreen: 'pop' },
      ],
    ]),
  );
  const consents = { customerConsents: [] };
  expect(app.writes).toEqual([
    [change, { ...request(true, nuvel), ...consents }],
    [change, { ...request(false, nuvel), ...consents }],
  ]);
  expect(app.preferences.get('recentlyOrderedInventoryIds')).toEqual({});
});

test.each([
  ['a refused check', refuse(400, { description: 'You have this already' }), 'You have this already'],
  ['an order without a price', result(nuvel), /something went wrong/],
  ['an answer about another product', result(basis, monthly), /something went wrong/],
  [
    'a campaign of unknown length',
    result(nuvel, monthly),
    'No offers now',
    refuse(400, { description: 'No offers now' }),
  ],
  ['a reduced price without an offer', result(nuvel, monthly), /something went wrong/, offersOf(basis)],
])('%s can’t be confirmed, but tried again', async (_, answer, message, offer: unknown = offersOf(nuvel)) => {
  const app = makeTestApp({ [offers]: offer, [`POST ${products}`]: answer });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText(message);
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(true);
  expect(screen.queryByText(/^0,-/)).toBeNull();
  Object.assign(app.answers, { [offers]: offersOf(nuvel), [`POST ${products}`]: result(nuvel, monthly) });
  await press('Try again');
  await screen.findByText('49,- kr');
  expect(screen.queryByText(message)).toBeNull();
  expect(isDisabled('Confirm purchase')).toBe(false);
});

const campaign = {
  productName: 'Half price',
  discountedPrices: [{ priceType: 'MONTHLY_DISCOUNTED_PRICE' }],
  durationEndDate: addMonths(new Date(), 1),
};

test.each([
  ['its campaign', monthly, true],
  [
    'its campaign, also where only the offer has the ordinary price',
    { ...monthly, listPrice: undefined },
    true,
  ],
  ['no campaign that this customer doesn’t get', { ...monthly, price: 129 }, false],
])('an order tells of %s', async (_, change, isCampaign) => {
  const listPrices = [{ priceType: 'MONTHLY_LIST_PRICE', price: 129 }];
  const app = makeTestApp({
    [offers]: {
      offersAsUser: [{ products: [{ productOfferId: nuvel, listPrices, discounts: [campaign] }] }],
    },
    [`POST ${products}`]: result(nuvel, change),
  });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText('Chosen product');
  expect(screen.queryAllByText(/ordinary|half price/i).map(({ textContent }) => textContent)).toEqual(
    isCampaign ? ['*Ordinary 129,-/mo.', 'Half price', '49,- for 1 month. Ordinary price 129,-/mo.'] : [],
  );
});

test('accepted terms stay accepted where only the minute differs in which the campaign ends', async () => {
  const endingAt = (durationEndDate: Date) => offersOf(nuvel, { ...campaign, durationEndDate });
  const { durationEndDate: end } = campaign;
  const app = makeTestApp({ [offers]: endingAt(end), [`POST ${products}`]: result(nuvel, monthly) });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText('49,- kr');
  await acceptTerms();
  const readAgain = async (date: Date) => {
    app.answers[offers] = endingAt(date);
    await act(() => app.client.refetchQueries({ queryKey: getGetConsumerProductsQueryKey() }));
  };
  await readAgain(new Date(end));
  expect(app.writes).toHaveLength(1);
  await readAgain(addMinutes(end, 1));
  expect(app.writes).toHaveLength(2);
  await waitFor(() => expect(isDisabled('Confirm purchase')).toBe(false));
});

test('nothing is ordered while its price is asked for again, nor after that has failed', async () => {
  const validate = `POST ${products}` as const;
  const app = makeTestApp({ [offers]: offersOf(nuvel), [validate]: result(nuvel, monthly) });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText('49,- kr');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
  let refuseCheck = () => {};
  app.answers[validate] = () =>
    new Promise((resolve) => (refuseCheck = () => resolve(refuse(400, { description: 'Sold out' }))));
  await comeBackAfter(90);
  expect(isDisabled('Confirm purchase')).toBe(true);
  await act(async () => refuseCheck());
  await screen.findByText('Sold out');
  expect(isDisabled('Confirm purchase')).toBe(true);
});

test('an order that takes away what was bought elsewhere meanwhile says so, and has to be accepted anew', async () => {
  const validate = `POST ${products}` as const;
  const open = (...ids: number[]) => ({
    offersAsUser: [{ products: ids.map((productOfferId) => ({ productOfferId })) }],
  });
  const app = makeTestApp({ [offers]: open(nuvel, insurance), [validate]: result(nuvel, monthly) });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText('49,- kr');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(false);
  app.answers[offers] = open(nuvel);
  const removes = [{ productOfferId: String(insurance), publicName: 'Insurance' }];
  app.answers[validate] = { ...result(nuvel, monthly), removes };
  await act(() => app.client.refetchQueries({ queryKey: getGetConsumerProductsQueryKey() }));
  await screen.findByText('Insurance');
  expect(isDisabled('Confirm purchase')).toBe(true);

  app.answers[offers] = open();
  app.answers[validate] = refuse(400, { description: 'You have this already' });
  await act(() => app.client.refetchQueries({ queryKey: getGetConsumerProductsQueryKey() }));
  await screen.findByText('You have this already');
  app.answers[validate] = neverAnswer;
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('You have this already')).toBeNull());
  expect(screen.queryByText('49,- kr')).toBeNull();
});

test('a product that was bought elsewhere meanwhile can’t be ordered, and a refresh says why', async () => {
  const app = makeTestApp({ [offers]: offersOf(basis), [`POST ${products}`]: result(nuvel, monthly) });
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText(/something went wrong/);
  app.answers[`POST ${products}`] = refuse(400, { description: 'You have this already' });
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('You have this already');
  await acceptTerms();
  expect(isDisabled('Confirm purchase')).toBe(true);
});

test('what was offered for a subscription that is gone leads to no order', async () => {
  const read = `GET ${products}/S1/offers` as const;
  const { answers, client, show } = makeTestApp({ [read]: offersOf(nuvel) });
  show(OrderInfoSecuritySubscriptionScreen, { productOfferId: nuvel, subscriptionId: 'S1' });
  await waitFor(() => expect(isDisabled('Continue')).toBe(false));
  answers[read] = refuse(404, { description: 'No such subscription' });
  await act(() => client.refetchQueries());
  await screen.findByText('No such subscription');
  expect(isDisabled('Continue')).toBe(true);
});

test('an offer that can’t be read can’t be ordered', async () => {
  const app = makeTestApp();
  app.show(OrderInfoSecuritySubscriptionScreen, { productOfferId: nuvel });
  await screen.findByText('Refused');
  expect(isDisabled('Continue')).toBe(true);
  app.answers[offers] = offersOf(nuvel, campaign);
  await press('Try again');
  await screen.findByText('Half price');
  await screen.findByText('Unknown');
  await press('Continue');
  expect(app.visits).toEqual([['OrderSecuritySubscriptionScreen', { productOfferId: nuvel }]]);
});

const held = (productOfferId: number, pendingOrder: boolean) => [
  { subscriptionId: 'S1', productOfferId, subscriptionProduct: { publicName: 'Safety', pendingOrder } },
];
const business = [{ roles: [], childProducts: [{ productId: '53792' }] }];

test.each([
  ['a package', nuvel, false, [], undefined],
  ['a package beside the business VPN', nuvel, false, business, 'radirOduz'],
  ['a package that is on its way', basis, true, [], undefined],
  ['a package that was to replace another', nuvel, true, [], 'nuvel', basis],
  ['an insurance', insurance, false, [], 'nuvel'],
])(
  'cancelling %s leaves the phone with the right VPN, and no page of a cancelled package',
  async (_, id, isPending, mobile, vpn, other = 7) => {
    const app = makeTestApp({
      [`GET ${products}`]: [...held(id, isPending), { ...held(other, false)[0], subscriptionId: 'S2' }],
      'GET /mobile-subscription/v1/': mobile,
      [`DELETE ${products}/S1`]: {},
    });
    const order = { orderStatus: 'SUCCESS' as const, expiryTime: secondsNow() + 60 };
    app.preferences.set('recentlyOrderedInventoryIds', { [id]: order, 7: order });
    app.preferences.set('nuvelWiFi', 'nuvel');
    const overview = 'SecuritySubscriptionOverviewScreen';
    app.show(CancelSecuritySubscriptionScreen, { subscriptionId: 'S1' }, { below: [{ name: overview }] });
    await screen.findByText('Keep Safety');
    await waitFor(() => expect(app.client.isFetching()).toBe(0));
    await press('Cancel Safety', 2);
    await waitFor(() =>
      expect(app.visits).toMatchObject([['FeedbackScreen', { title: 'Safety is canceled' }]]),
    );
    expect(app.getStack()?.includes(overview)).toBe(id === insurance);
    expect(app.writes).toEqual([[`DELETE ${products}/S1`, { isValidation: false }]]);
    expect(app.preferences.get('nuvelWiFi')).toBe(vpn);
    expect(Object.keys(app.preferences.get('recentlyOrderedInventoryIds'))).toEqual(
      id === insurance ? ['7', String(id)] : ['7'],
    );
  },
);

test('a cancelled package stays hidden while the service still lists it, also with a number as its id', async () => {
  const [package_] = held(nuvel, false);
  const app = makeTestApp({
    [`GET ${products}`]: [{ ...package_, subscriptionId: 7 }],
    'GET /mobile-subscription/v1/': [],
    [`DELETE ${products}/7`]: {},
  });
  app.show(CancelSecuritySubscriptionScreen, { subscriptionId: '7' });
  await press('Cancel Safety');
  await waitFor(() => expect(app.visits).toHaveLength(1));
  const seen: unknown[] = [];
  renderHook(() => void seen.push(useGetSubscribedSubscriptions().data), { wrapper: app.wrapper });
  const before = app.requests.length;
  await act(() => app.client.refetchQueries());
  expect(app.requests.slice(before)).toContain(`GET ${products}`);
  expect(seen.flat()).toEqual([]);
});

test('an ordered package takes the place of the old one while the service still lists that', async () => {
  const change = `POST ${products}/S1` as const;
  const app = makeTestApp({
    [`GET ${products}`]: held(basis, false),
    [offers]: { offersAsUser: [{ products: [{ productOfferId: nuvel }, { productOfferId: insurance }] }] },
    [`GET ${products}/S1/offers`]: offersOf(nuvel),
    // Only the check tells what is replaced.
    [change]: ({ body }: { body: unknown }) =>
      (body as { isValidation: boolean }).isValidation
        ? { ...result(nuvel, monthly), removes: [{ productOfferId: String(basis) }] }
        : {},
  });
  const { result: shown } = renderHook(
    () => ({ held: useGetSubscribedSubscriptions().data, offers: useGetConsumerProducts().data }),
    { wrapper: app.wrapper },
  );
  app.show(OrderSecuritySubscriptionScreen, { productOfferId: nuvel, subscriptionId: 'S1' });
  await acceptTerms();
  await screen.findByText('49,- kr');
  await press('Confirm purchase');
  await waitFor(() => expect(app.visits).toHaveLength(1));
  await act(() => app.client.refetchQueries());
  expect(shown.current).toMatchObject({
    held: [{ productOfferId: nuvel, subscriptionProduct: { publicName: 'Safety', pendingOrder: true } }],
    offers: { offersAsUser: [{ products: [{ productOfferId: insurance }] }] },
  });
  app.answers[`GET ${products}`] = held(nuvel, false);
  await act(() => app.client.refetchQueries());
  expect(shown.current.held).toMatchObject(held(nuvel, false));
});

test('a refused cancellation can be repeated', async () => {
  const app = makeTestApp({ [`GET ${products}`]: held(nuvel, false) });
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(CancelSecuritySubscriptionScreen, { subscriptionId: 'S1' });
  await press('Cancel Safety');
  await waitFor(() => expect(app.visits).toMatchObject([['FeedbackScreen', { status: 'critical' }]]));
  expect(app.preferences.get('nuvelWiFi')).toBe('nuvel');
});
