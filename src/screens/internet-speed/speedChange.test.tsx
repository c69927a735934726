import { act, screen, waitFor } from '@testing-library/react';
import { addMonths } from 'date-fns';
import type { AlternativeProduct } from '@/api-client/services/fixed-consumer/types';
import type { FixedOrderValidation } from '@/api-client/services/fixed-order/types';
import { acceptTerms, isDisabled, press, pressDisabled } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { listProducts } from './dqj/alternativeProducts';
import { ChangeDQJInternetSpeedScreen } from './dqj/ChangeDQJInternetSpeedScreen';
import { ChangeDQJInternetSpeedSummaryScreen } from './dqj/ChangeDQJInternetSpeedSummaryScreen';
import { ChangeInternetSpeedScreen } from './older-platform/ChangeInternetSpeedScreen';
import { ChangeInternetSpeedSummaryScreen } from './older-platform/ChangeInternetSpeedSummaryScreen';

const contactPath = 'GET /customers/v1/contactdetails';
const validator = 'POST /fixed-order/v1/subscriptions/612/change/validator';
const order = 'POST /fixed-order/v1/subscriptions/612/change';
const validation: FixedOrderValidation = {
  validationErrors: [],
  orderInformation: {
    offers: [
      {
        products: [
          { productName: 'Fiber 250', action: 'REMOVED', prices: { MONTHLY: { amount: 749 } } },
          {
            productName: 'Fiber 500',
            action: 'NEW',
            prices: { MONTHLY: { amount: 899 } },
            discounts: { MONTHLY: { price: { amount: -449.5 }, effectiveNumberOfMonths: 3 } },
          },
          {
            productName: 'TV',
            action: 'NEW',
            prices: { MONTHLY: { amount: 99 } },
            discounts: { MONTHLY: { price: { amount: -99 }, effectiveNumberOfMonths: 1 } },
          },
          { productName: 'Router', action: 'NEW', prices: { ONE_TIME: { amount: 0 } } },
        ],
      },
    ],
    totalMonthlyDiscountedCost: { amount: 449.5 },
  },
};
const params = {
  subscriptionId: '612',
  offerId: 'offer',
  valueChain: 'FTV',
  // A number, as many services give their ids: the order has to name it the same way.
  product: { productId: 64103, type: 'FIBER_BB', technologyType: 'FIBER' as const },
};

function showSummary(answers: Partial<Answers> = {}) {
  const app = makeTestApp({
    'GET /fixed-subscription/v2/subscriptions/612': {
      id: '612',
      type: 'FIBER',
      subscriptionName: 'Fiber 250',
      mainProduct: { prices: { MONTHLY: { amount: 749 }, MONTHLY_DISCOUNTED_PRICE: { amount: 399 } } },
    },
    'GET /customers/v1/': { firstName: 'Arne', lastName: 'Myr', customerIds: {} },
    [contactPath]: { emailAddress: 'arne@myr.example' },
    [validator]: () => ({ ...validation }),
    [order]: { orderSuccessful: true, orderId: 'F1' },
    ...answers,
  });
  app.show(ChangeInternetSpeedSummaryScreen, params);
  return app;
}
const body = {
  subscriptionId: '612',
  offerId: 'offer',
  valueChain: 'FTV',
  personals: { email: 'arne@myr.example', phoneNumber: '' },
  products: { BB: { productId: 64103, technologyType: 'FIBER' } },
};

test('a new speed is ordered once, with the record that was validated', async () => {
  const { writes, visits } = showSummary();
  await screen.findByText('Campaign 3 months');
  for (const text of ['From Fiber 250', 'To Fiber 500', '399,-/mo.', '899,-/mo.', '-449,50/mo.', '0,-'])
    screen.getByText(text);
  screen.getByText('Campaign 1 month');
  expect(screen.getAllByText('449,50/mo.')).toHaveLength(2);
  expect(screen.queryByText('Router')).toBeNull();
  expect(isDisabled('Confirm change')).toBe(true);
  await acceptTerms();
  await press('Confirm change', 2);
  await waitFor(() => expect(visits).toHaveLength(1));
  expect(writes).toEqual([
    [validator, body],
    [order, body],
  ]);
  expect(visits[0]).toMatchObject(['FeedbackScreen', { title: 'Speed changed', status: 'success' }]);
});

test.each([
  [
    'a refused change',
    { [validator]: { validationErrors: ['Under way', 'Not here'] } },
    'Under way\nNot here',
  ],
  ['an unanswered validation', { [validator]: undefined }, 'Refused'],
])('%s is shown as an error, and nothing can be ordered', async (_, answers, description) => {
  const { visits } = showSummary(answers);
  await waitFor(() => expect(visits).toHaveLength(1));
  expect(visits[0]).toMatchObject(['FeedbackScreen', { description, status: 'critical' }]);
});

test('nothing is ordered while its price is asked for again, nor after that has failed', async () => {
  const { answers, client, visits } = showSummary();
  await acceptTerms();
  const answer = answers[validator];
  answers[validator] = neverAnswer;
  await comeBackAfter(90);
  expect(isDisabled('Confirm change')).toBe(true);
  answers[validator] = undefined;
  await act(() => client.refetchQueries());
  screen.getByText('Campaign 3 months');
  expect(visits).toEqual([]);
  expect(isDisabled('Confirm change')).toBe(true);
  answers[validator] = answer;
  await press('Try again');
  expect(isDisabled('Confirm change')).toBe(false);
});

test.each([
  ['told', 990, ['990,-', '990,-']],
  ['left out', undefined, ['990,-', '990,-']],
  ['told without it', 0, ['990,-']],
])(
  'leaving a speed within its binding period has its price, with the total %s',
  async (_, amount, prices) => {
    const old = { productName: 'Fiber 250', action: 'REMOVED' as const };
    const fee = { BINDING_TERMINATION_FEE: { amount: 990 } };
    const products = [
      { ...old, prices: fee },
      { productName: 'Fiber 500', action: 'NEW' as const, prices: { MONTHLY: { amount: 899 }, ...fee } },
    ];
    const orderInformation = {
      offers: [{ products }],
      totalMonthlyDiscountedCost: { amount: 899 },
      totalOneTimeDiscountedCost: amount === undefined ? undefined : { amount },
    };
    showSummary({ [validator]: { orderInformation } });
    await screen.findByText('Termination fee for Fiber 250');
    expect(screen.getAllByText(/^\d+,-$/).map(({ textContent }) => textContent)).toEqual(prices);
  },
);

test('what was once paid for the old speed and the equipment that stays is no unknown fee of the change', async () => {
  const prices = { ONE_TIME: { amount: 1490 } };
  const products = [
    { productName: 'Fiber 250', action: 'REMOVED' as const, prices },
    { productName: 'Router', action: 'NO_CHANGE' as const, prices },
    { productName: 'Fiber 500', action: 'NEW' as const, prices: { MONTHLY: { amount: 899 } } },
  ];
  const orderInformation = { offers: [{ products }], totalMonthlyDiscountedCost: { amount: 899 } };
  showSummary({ [validator]: { orderInformation } });
  await acceptTerms();
  screen.getByText('0,-');
  expect(isDisabled('Confirm change')).toBe(false);
});

test.each<[string, FixedOrderValidation['orderInformation']]>([
  ['monthly total', { ...validation.orderInformation, totalMonthlyDiscountedCost: undefined }],
  [
    'total of one-time fees',
    {
      offers: [
        { products: [{ productName: 'Router', action: 'NEW', prices: { ONE_TIME: { amount: 99 } } }] },
      ],
      totalMonthlyDiscountedCost: { amount: 449.5 },
    },
  ],
])('nothing can be ordered at an unknown %s', async (_, orderInformation) => {
  const { answers } = showSummary({ [validator]: { validationErrors: [], orderInformation } });
  expect((await screen.findAllByText('Unknown')).length).toBeGreaterThan(0);
  await acceptTerms();
  expect(isDisabled('Confirm change')).toBe(true);
  let answer = () => {};
  answers[validator] = new Promise((resolve) => (answer = () => resolve({ ...validation })));
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer());
  await screen.findByText('Campaign 3 months');
  expect(screen.queryByText('Unknown')).toBeNull();
});

test.each(['Under way', undefined])(
  'an answer that says the order was unsuccessful is a failure, with the reason %s',
  async (errorMessage) => {
    const { visits } = showSummary({ [order]: { orderSuccessful: false, errorMessage } });
    await acceptTerms();
    await press('Confirm change');
    await waitFor(() => expect(visits).toHaveLength(1));
    expect(visits[0]).toMatchObject(['FeedbackScreen', { description: errorMessage, status: 'critical' }]);
  },
);

test('contact details that are missing are asked for, and for new ones the terms have to be accepted again', async () => {
  const { answers, client, navigation, visits, writes } = showSummary({ [contactPath]: undefined });
  await screen.findByText('Try again');
  answers[contactPath] = {};
  await press('Try again');
  const change = (emailAddress: string) => {
    answers[contactPath] = { emailAddress };
    return act(() => client.invalidateQueries({ queryKey: ['/customers/v1/contactdetails'] }));
  };
  await press('Update now');
  expect(visits).toMatchObject([['ContactInfoSettingsScreen']]);
  await change('arne@myr.example');
  act(() => navigation.goBack());
  await acceptTerms();
  expect(isDisabled('Confirm change')).toBe(false);
  await change('new@myr.example');
  await waitFor(() => expect(writes).toHaveLength(2));
  await waitFor(() => expect(isDisabled('Confirm change')).toBe(true));
});

test('the choice shows what a speed costs and needs', async () => {
  const name = (shortText: string) => ({ texts: { name: { shortText } } });
  const speed = (productId: string, amount: number) => ({
    productId,
    ...name(`Fiber ${productId}`),
    bandwidth: { upload: { value: 500, unit: 'MBIT/S' } },
    prices: { MONTHLY: { amount } },
  });
  const mainProducts = {
    BB: [
      { ...speed('250', 749), constraints: { subscribed: true } },
      { ...speed('500', 699), discounts: { MONTHLY: { price: { amount: -200 }, ...name('Summer') } } },
      {
        ...speed('1000', 1099),
        equipmentRequired: true,
        discounts: { MONTHLY: { price: { amount: -100 } } },
      },
    ],
  };
  const offer = { offerId: 'offer', meta: { orderProperties: { valueChain: 'FTV' } }, mainProducts };
  const { show, answers, client } = makeTestApp({
    'GET /productfeasibility/v2/subscription/612/offers': { existingTechOffers: [offer] },
  });
  show(ChangeInternetSpeedScreen, { subscriptionId: '612' });
  await screen.findByText('Current speed');
  for (const text of ['Summer', 'Campaign', '499,-/mo.', '*Ordinary 699,-/mo.', 'New equipment required'])
    screen.getByText(text);
  expect(screen.getAllByText('500 Mbit/s Upload')).toHaveLength(3);
  await press('More about equipment');
  screen.getByText('Speed requires new equipment');

  const refetchAs = (...existingTechOffers: object[]) => {
    answers['GET /productfeasibility/v2/subscription/612/offers'] = { existingTechOffers };
    return act(() => client.invalidateQueries());
  };
  await refetchAs(offer, { ...offer, mainProducts: {} });
  await screen.findByText('No offers');
  await refetchAs(offer);
  await screen.findByText('Current speed');
  await refetchAs({ ...offer, mainProducts: { BB: mainProducts.BB.slice(0, 1) } });
  await screen.findByText('No offers');
  screen.getByText('Current speed');
});

test.each([
  [
    'fibre',
    ChangeInternetSpeedScreen,
    'GET /productfeasibility/v2/subscription/612/offers',
    { existingTechOffers: [] },
    {
      existingTechOffers: [
        {
          offerId: 'offer',
          mainProducts: { BB: [{ productId: '500', texts: { name: { text: 'Fiber 500' } } }] },
        },
      ],
    },
  ],
  [
    'the newer platform',
    ChangeDQJInternetSpeedScreen,
    'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612/change',
    { productFamilies: [{ products: [{ productOfferId: 7, name: 'Fiber 500', isSelectable: false }] }] },
    { productFamilies: [{ products: [{ productOfferId: 7, name: 'Fiber 500', isSelectable: true }] }] },
  ],
] as const)(
  'speeds of %s that an earlier answer lacked are waited for, or can be read again',
  async (_, Page, path, none, some) => {
    const { answers, show } = makeTestApp({ [path]: none });
    const open = () => show(Page as typeof ChangeInternetSpeedScreen, { subscriptionId: '612' });
    const { unmount } = open();
    await screen.findByText('No offers');
    unmount();
    await comeBackAfter(90);
    let fail = () => {};
    answers[path] = () => new Promise((resolve) => (fail = () => resolve(refuse())));
    open();
    expect(screen.queryByText('No offers')).toBeNull();
    await act(async () => fail());
    answers[path] = some;
    await press('Try again');
    await screen.findByText('Fiber 500');
  },
);

test('products are sorted by family, and families without a sort order come last', () => {
  const product = (name: string, sortOrder: number) => ({ name, sortOrder }) as AlternativeProduct;
  const families = [
    { sortOrder: 0, products: [product('d', 1)] },
    { sortOrder: 2, products: [product('c', 1)] },
    { products: [product('e', 1)] },
    { sortOrder: 1, products: [product('b', 2), product('a', 1)] },
    { sortOrder: 3 },
  ];
  expect(listProducts({ productFamilies: families }).map(({ name }) => name)).toEqual([...'abcde']);
});

test('a campaign of the newer platform is confirmed with the price that follows it', async () => {
  const path = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612';
  const offer = {
    productOfferId: 7,
    name: 'Fiber 500',
    sortOrder: 1,
    subscribed: false,
    isSelectable: true,
    listPrices: [{ priceType: 'MONTHLY_LIST_PRICE', price: 899 }],
    discounts: [
      {
        effectiveUntilDate: addMonths(new Date(), 3),
        subscribed: true,
        discountedPrices: [{ priceType: 'MONTHLY_DISCOUNTED_PRICE', price: 449.5 }],
      },
    ],
  };
  const { show } = makeTestApp({
    [path]: {
      accessType: 'FIBER',
      subscriptionProduct: {
        monthlyListPrice: { price: 749 },
        monthlyDiscount: { discountedPrice: { price: 0 } },
      },
    },
    [`${path}/change`]: { productFamilies: [{ products: [offer] }] },
  });
  show(ChangeDQJInternetSpeedSummaryScreen, { subscriptionId: '612', productOfferId: 7 });
  await screen.findByText('449,50 for 3 months. Ordinary price 899,-');
  // The present speed is free for a while.
  for (const text of ['0,-/mo.', '899,-/mo.', '-449,50/mo.']) screen.getByText(text);
});

test.each([
  [{ listPrices: [{ priceType: 'MONTHLY_LIST_PRICE', price: 0 }] }, '0,-/mo.', true],
  [{}, 'Unknown', false],
])('with %j a speed of the newer platform costs %s', async (prices, price, canBeOrdered) => {
  const offer = { productOfferId: 7, name: 'Fiber 500', isSelectable: true };
  const path = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612';
  const { show, writes } = makeTestApp({
    [path]: { accessType: 'FIBER', subscriptionProduct: { monthlyListPrice: { price: 749 } } },
    [`${path}/change`]: { productFamilies: [{ products: [{ ...offer, ...prices }] }] },
  });
  show(ChangeDQJInternetSpeedSummaryScreen, { subscriptionId: '612', productOfferId: 7 });
  expect(await screen.findAllByText(price)).toHaveLength(3);
  await acceptTerms();
  expect(isDisabled('Confirm change')).toBe(!canBeOrdered);
  await (canBeOrdered ? press('Confirm change', 2) : pressDisabled('Confirm change'));
  const order = {
    accessType: 'FIBER',
    subscriptionIdentifier: { type: 'BROADBAND', value: 612 },
    subscriptionProduct: { productOfferId: 7, parameters: [] },
  };
  expect(writes).toEqual(canBeOrdered ? [['POST /fixed-consumer/v1/me/orders/change', order]] : []);
});

test('a speed of the newer platform isn’t ordered while its price is asked for again, after that has failed, nor once the line has it or an order', async () => {
  const path = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612';
  const offer = { productOfferId: 7, name: 'Fiber 500', isSelectable: true };
  const listPrices = [{ priceType: 'MONTHLY_LIST_PRICE', price: 899 }];
  const list = (facts = {}) => ({
    productFamilies: [{ products: [{ ...offer, listPrices, ...facts }] }],
  });
  const { answers, client, show } = makeTestApp({
    [path]: { accessType: 'FIBER' },
    [`${path}/change`]: list(),
  });
  show(ChangeDQJInternetSpeedSummaryScreen, { subscriptionId: '612', productOfferId: 7 });
  await acceptTerms();
  await waitFor(() => expect(isDisabled('Confirm change')).toBe(false));
  answers[`${path}/change`] = neverAnswer;
  await comeBackAfter(90);
  expect(isDisabled('Confirm change')).toBe(true);
  answers[`${path}/change`] = undefined;
  await act(() => client.refetchQueries());
  expect(isDisabled('Confirm change')).toBe(true);
  answers[`${path}/change`] = list();
  await press('Try again');
  await waitFor(() => expect(isDisabled('Confirm change')).toBe(false));
  for (const facts of [{ subscribed: true }, { isSelectable: false }]) {
    answers[`${path}/change`] = list(facts);
    await act(() => client.refetchQueries());
    await screen.findByText('Nothing is here now');
    await acceptTerms();
    expect(isDisabled('Confirm change')).toBe(true);
    answers[`${path}/change`] = list();
    await act(() => client.refetchQueries());
    await waitFor(() => expect(screen.queryByText('Nothing is here now')).toBeNull());
  }
});

test('the summary of a speed of the newer platform reads again all that failed or is missing, also the customer', async () => {
  const path = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/612';
  const { answers, show } = makeTestApp();
  show(ChangeDQJInternetSpeedSummaryScreen, { subscriptionId: '612', productOfferId: 7 });
  await screen.findByText('Try again');
  Object.assign(answers, {
    'GET /customers/v1/': { firstName: 'Arne', lastName: 'Myr' },
    [path]: { accessType: 'FIBER' },
    [`${path}/change`]: { productFamilies: [] },
  });
  await press('Try again');
  await screen.findByText('Oops, something went wrong!');
  const products = [{ productOfferId: 7, isSelectable: true }];
  let answer = () => {};
  answers[`${path}/change`] = new Promise((resolve) => {
    answer = () => resolve({ productFamilies: [{ products }] });
  });
  await press('Try again');
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer());
  await screen.findByText('Arne Myr');
});
