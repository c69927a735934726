import { screen, waitFor } from '@testing-library/react';
import type { InventoryOrder } from '@/api-client/services/mobile-product/types';
import type {
  MobileSubscription,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { GB } from '@/core/format/numbers';
import { wait } from '@/core/wait';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { findObstacle, findPlans } from './planChange';
import { SubscriptionOverviewScreen } from './SubscriptionOverviewScreen';

const msisdn = '42000001';
const subscriptionPath = `/mobile-subscription/v1/tel:${msisdn}`;
const usage = `/mobile-usage/v2/tel:${msisdn}`;
const products = `/mobile-product/v2/tel:${msisdn}`;

const subscription: MobileSubscription = {
  msisdn,
  subscriptionId: 1,
  subscriptionProductId: 1,
  name: 'Skedra',
  subscriptionType: 'VOICE',
  roles: ['OWNER', 'USER', 'PAYER'],
  isCorporate: false,
  simcards: [{ msisdn, simCardType: 'MAIN' }],
};
const plans = (...subscribed: boolean[]): SubscriptionProductFamily[] => [
  {
    productFamilyId: 1,
    name: 'Hesko',
    subscriptionType: 'VOICE',
    sortOrder: 1,
    customerSegment: { customerSegmentId: 274 },
    subscriptions: subscribed.map((isSubscribed, id) => ({
      subscriptionProductId: id,
      name: '',
      sortOrder: id,
      isSubscribed,
    })),
  },
];
const hybrid = { isTransferable: true };
const quarantineInfo = { isQuarantined: true };
const roles = ['USER' as const];

test.each<[string | undefined, Partial<MobileSubscription>, SubscriptionProductFamily[]]>([
  [undefined, {}, []],
  ['NOT_OWNER', { roles }, plans(true, false)],
  ['QUARANTINE', { quarantineInfo }, []],
  ['OTHER', { subscriptionType: 'MBB' }, plans(true)],
  [undefined, { subscriptionType: 'MBB' }, plans(true, false)],
  [undefined, { hybrid, roles }, plans(true, false)],
  ['NOT_OWNER', { hybrid, roles }, plans(true)],
  ['QUARANTINE', { hybrid, roles, quarantineInfo }, plans(true, false)],
])('%s keeps %j from another plan', (obstacle, facts, families) => {
  expect(findObstacle({ ...subscription, ...facts }, findPlans(families))?.type).toBe(obstacle);
});

const ada = { firstName: 'Ada', lastName: 'Li' };
const service = (productId: number, status: InventoryOrder['status'] = 'NO_CHANGE') => ({
  productId,
  productName: `Service ${productId}`,
  sortOrder: productId,
  orders: [{ status: 'NO_CHANGE' }, { status }],
});
const answers = {
  [`GET ${subscriptionPath}`]: subscription,
  [`GET ${subscriptionPath}/users`]: {
    user: 'u1',
    userCustomer: ada,
    ownerCustomer: { organizationName: 'Li AS' },
    payerCustomer: { organizationName: 'Li AS' },
  },
  [`GET ${subscriptionPath}/roaming/status`]: { status: 'NORWAY' },
  [`GET ${subscriptionPath}/prices`]: {
    prices: [
      { type: 'MONTHLY_LIST_PRICE', price: 399 },
      { type: 'MONTHLY_ACTUAL_PRICE', price: 299 },
    ],
  },
  [`GET ${usage}/usage`]: [
    { usageType: 'DATA', areaZoneType: 'NATIONAL', usage: { assigned: 10, consumed: 2, unit: 'GB' } },
    { usageType: 'DATA', areaZoneType: 'ROAMING', usage: { assigned: 5 * GB, consumed: GB } },
    { usageType: 'DATA', areaZoneType: 'ROAMING', counterType: 'PAY_AS_YOU_GO', usage: { consumed: GB } },
    { usageType: 'TALK', areaZoneType: 'NATIONAL', usage: { assigned: 300, consumed: 7, unit: 'MINUTE' } },
  ],
  [`GET ${usage}/unbilled/simusage`]: {
    usagePrSims: [{ msisdnForSim: `47${msisdn}`, records: [{ type: 'SMS', events: 1 }] }],
  },
  [`GET ${usage}/unbilledmonthly`]: {},
  [`GET ${products}/products`]: {
    inventory: [
      {
        productFamilyId: 7,
        sortOrder: 1,
        products: [
          {
            ...service(3),
            isCancellable: true,
            orders: [{ status: 'NO_CHANGE', inventoryProductId: '31' }],
          },
          service(1, 'REMOVE_CANCEL'),
          { ...service(2), isDataProduct: true },
          { ...service(4), orders: undefined },
          // A fee, which the operator keeps out of such lists.
          service(801),
        ],
      },
      { productFamilyId: 8, sortOrder: 0, category: 'SETTINGS', products: [service(9)] },
    ],
    // A product that the subscription has and can order again.
    offers: [{ productFamilyId: 7, products: [{ productId: 3, productName: 'Service 3' }] }],
  },
  [`GET ${products}/inventory/costs`]: [],
  'GET /handsets/v1/': [],
} as const;

test('tells of prices, use, services and people', async () => {
  const { show, visits } = makeTestApp({ ...answers });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('299,-/mo.');
  screen.getByText('*Ordinary 399,-/mo.');
  await screen.findByText('299,00 kr');
  screen.getByText('2 GB used');
  screen.getByText('8 GB remains');
  screen.getByText('1 message');
  screen.getByText('Owner, Payer');
  expect(screen.queryByText('Try again')).toBeNull();

  screen.getByText('Canceling');
  expect(screen.queryByText('Service 4')).toBeNull();
  await press('Show 1 more');
  await press('Service 4');
  await press('Service 3');
  expect(visits).toEqual([
    ['ServiceDetailScreen', { msisdn, familyId: 7, productId: 4, productName: 'Service 4' }],
    [
      'ServiceDetailScreen',
      { msisdn, familyId: 7, productId: 3, productName: 'Service 3', inventoryId: '31' },
    ],
  ]);
});

const homeData = { usageType: 'DATA', areaZoneType: 'NATIONAL' };
test.each([
  [
    'only pay as you go',
    [{ ...homeData, counterType: 'PAY_AS_YOU_GO', usage: { consumed: 2 * GB } }],
    '2 GB',
  ],
  [
    'only what has expired',
    [{ ...homeData, validTo: new Date(2020, 1, 1), usage: { assigned: 3 * GB, consumed: 2 * GB } }],
    '2 GB',
  ],
  ['no counter', [], '0 MB'],
])('data that may cost money isn’t called unlimited: %s', async (_, counters, used) => {
  const app = makeTestApp({ ...answers, [`GET ${usage}/usage`]: counters });
  app.show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText(used);
  expect(screen.queryByText('Unlimited')).toBeNull();
  expect(screen.queryByText(/remains/)).toBeNull();
});

test.each([
  ['sells speed', { dataQuotaType: 'SPEED' }],
  ['includes data without a limit', { included: [{ trafficType: 'DATA', quotaType: 'UNLIMITED' }] }],
])('a plan that %s has unlimited data', async (_, plan) => {
  const { show } = makeTestApp({ ...answers, [`GET ${subscriptionPath}`]: { ...subscription, ...plan } });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Unlimited');
  screen.getByText('2 GB used');
});

test('a data package isn’t told as all data while the plan can’t be read', async () => {
  const extra = { usageType: 'DATA', counterType: 'EXTRA', usage: { assigned: 5 * GB, consumed: 0 } };
  const app = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: refuse(),
    [`GET ${usage}/usage`]: [extra],
  });
  app.show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Try again');
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(screen.queryByText(/remains/)).toBeNull();
});

test.each(Object.keys(answers) as (keyof typeof answers)[])('says so when %s fails', async (path) => {
  const app = makeTestApp({ ...answers, [path]: refuse(503) });
  app.show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Try again');
  await waitFor(() => expect(screen.queryByText('Loading...')).toBeNull());
  for (const untrue of ['0,-/mo.', '0,00 kr', '0 MB used', 'No SIM card found'])
    expect(screen.queryByText(untrue)).toBeNull();
  Object.assign(app.answers, answers);
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
});

test('an employee sees the packages they pay for, and no price', async () => {
  const agreement = 'GET /employee-payment/v1/agreement';
  const { show, visits } = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: { ...subscription, subscriptionType: 'MBB', isCorporate: true, roles },
    [`GET ${subscriptionPath}/alternatives`]: refuse(403),
    [`GET ${subscriptionPath}/prices`]: refuse(403),
    [`GET ${products}/products`]: {
      inventory: [
        {
          productFamilyId: 1,
          productFamilyTag: 'DATA_PRIVATE_PAY',
          sortOrder: 1,
          products: [service(5), service(6), service(7)].map((product) => ({
            ...product,
            isDataProduct: true,
          })),
        },
      ],
    },
    [agreement]: ({ query }: { query: { productOfferId: number } }) =>
      query.productOfferId === 5
        ? refuse(400)
        : {
            productOfferId: query.productOfferId,
            productOfferName: `Private ${query.productOfferId}`,
            status: query.productOfferId === 6 ? 'ACTIVE' : 'STOPPED',
          },
  });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Private 6');
  await screen.findByText(/You have canceled the data package/);
  await screen.findByText('Subscription can only be changed by owner: Li AS');
  expect(screen.queryByText(/\/mo\./)).toBeNull();
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.queryByText('Change user')).toBeNull();
  screen.getAllByText('Cancel')[0]?.click();
  expect(visits).toEqual([
    ['CancelPrivatePayServiceScreen', { msisdn, productId: 6, productName: 'Private 6' }],
  ]);
});

test('the failure of a package stays on the page while it is read again', async () => {
  const agreement = 'GET /employee-payment/v1/agreement';
  const app = makeTestApp({
    ...answers,
    [`GET ${products}/products`]: {
      inventory: [
        { productFamilyId: 1, productFamilyTag: 'DATA_PRIVATE_PAY', sortOrder: 1, products: [service(5)] },
      ],
    },
    [agreement]: refuse(503),
  });
  app.show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Try again');
  app.answers[agreement] = neverAnswer;
  await comeBackAfter(5);
  screen.getByText('Try again');
});

test('prices that an employer hides are no failure, not even before it is known whose phone it is', async () => {
  const ofCompany = { ...subscription, isCorporate: true };
  makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: () => wait(500).then(() => ofCompany),
    [`GET ${subscriptionPath}/prices`]: refuse(403),
  }).show(SubscriptionOverviewScreen, { msisdn });
  await expect(screen.findByText('Try again', undefined, { timeout: 400 })).rejects.toThrow();
  await screen.findByText('2 GB used');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a subscription without an owner has a page', async () => {
  const { show } = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: { ...subscription, roles },
    [`GET ${subscriptionPath}/users`]: { user: 'u1', userCustomer: ada },
  });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Subscription can only be changed by owner');
  screen.getByText('Ada Li');
});

test('a customer on a ship is told to buy data', async () => {
  const { show, visits } = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}/roaming/status`]: {
      status: 'ABROAD_WITH_NORMAL_PRICES',
      countryName: 'MS Havsula',
    },
  });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Welcome to MS Havsula!');
  await press('Buy data package');
  expect(visits).toMatchObject([['DataPurchaseScreen', { msisdn, serviceType: 'DATA_PURCHASE' }]]);
});

test.each([
  [{ status: 'ABROAD_WITH_NORMAL_PRICES' }, 'Bon voyage!'],
  [
    { status: 'ABROAD_WITH_NORWEGIAN_PRICES' },
    "You can use your mobile as you're used to without additional charge.",
  ],
  [{ status: 'ABROAD_WITH_NORWEGIAN_PRICES', isRoamLikeHomeEnabled: false }, 'Buy data package'],
])('a country without a name, %j, is greeted with "%s"', async (status, text) => {
  const app = makeTestApp({ ...answers, [`GET ${subscriptionPath}/roaming/status`]: status });
  app.show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText(text);
});

test('no other plan can be chosen while the user of the number is unknown', async () => {
  const { show } = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: { ...subscription, hybrid },
    [`GET ${subscriptionPath}/alternatives`]: plans(true, false),
    [`GET ${subscriptionPath}/users`]: refuse(400),
  });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Hesko');
  for (const button of ['Change subscription', 'See more']) expect(isDisabled(button)).toBe(true);
});

test('the change of a hybrid subscription is put into the cart as hybrid', async () => {
  const { preferences, show, visits } = makeTestApp({
    ...answers,
    [`GET ${subscriptionPath}`]: { ...subscription, hybrid },
    [`GET ${subscriptionPath}/alternatives`]: plans(true, false),
  });
  show(SubscriptionOverviewScreen, { msisdn });
  await screen.findByText('Hesko');
  await waitFor(() => expect(isDisabled('Change subscription')).toBe(false));
  await press('Change subscription');
  const params = { customerSegmentId: 274, msisdn, pendingOrder: true };
  expect(visits).toEqual([['SegmentDetailsScreen', expect.objectContaining(params)]]);
  expect(preferences.get('shoppingCartContent')).toMatchObject([
    { msisdn, userId: 'u1', type: 'change', subscriptionType: 'HYBRID', customerSegmentId: 274 },
  ]);
});
