import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { getIncludedAndExtraServices } from './getIncludedAndExtraServices';
import { SecurityScreen } from './SecurityScreen';
import { SecurityServicesScreen } from './SecurityServicesScreen';
import { securityServicesParser } from './securityServicesParser';

const number = '42000001';
const products = `GET /mobile-product/v2/tel:${number}/products` as const;
const subscription = (msisdn: string, name: string) => ({
  msisdn,
  name,
  subscriptionId: msisdn,
  subscriptionType: 'VOICE',
  roles: ['USER'],
});
const answers = {
  'GET /mobile-subscription/v1/': [subscription(number, 'Mine'), subscription('42000002', 'Yours')],
  [`GET /mobile-subscription/v1/tel:${number}/user`]: { firstName: 'Nora', lastName: 'Fjell' },
  'GET /mobile-subscription/v1/tel:42000002/user': { firstName: 'Jonas', lastName: 'Fjell' },
  'GET /customer-settings/v2/settings': [],
  'GET /security-subscriptions/v1/products': [],
  'GET /security-subscriptions/v1/status': {},
  'GET /security-subscriptions/v1/products/offers': {},
  [products]: {},
  'GET /mobile-product/v2/tel:42000002/products': {},
} as const;

const product = (productId: number, details = {}) => ({
  productId,
  productName: `Product ${productId}`,
  sortOrder: productId,
  texts: [],
  ...details,
});
const owned = (status = 'NO_CHANGE') => ({ orders: [{ status, prices: [] }] });

/** The given texts in the order in which the page shows them. */
const readTexts = (...texts: string[]) =>
  screen.getAllByText((text) => texts.includes(text)).map(({ textContent }) => textContent);

test('a failed or slow read is never shown as "No services to show"', async () => {
  const app = makeTestApp({ ...answers, [products]: neverAnswer });
  app.preferences.set('onboardingValues', { primaryMobileSubscription: number });
  const { unmount } = app.show(SecurityServicesScreen);
  await screen.findByText('Mine');
  await waitFor(() => expect(app.client.isFetching()).toBe(1));
  expect(screen.queryByText('No services to show')).toBeNull();
  unmount();
  app.client.clear();

  app.answers[products] = refuse(400, { description: 'No products' });
  app.answers['GET /security-subscriptions/v1/products/offers'] = refuse(400, { description: 'No offers' });
  const second = app.show(SecurityServicesScreen);
  await screen.findByText('No products');
  await screen.findByText('No offers');
  expect(screen.queryByText('No services to show')).toBeNull();
  Object.assign(app.answers, answers);
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('No services to show');
  expect(screen.queryByText('Try again')).toBeNull();
  second.unmount();

  // The first service may be newer than that visit.
  await comeBackAfter(90);
  app.answers['GET /security-subscriptions/v1/products'] = refuse(400, { description: 'No packages' });
  app.show(SecurityServicesScreen);
  expect(screen.queryByText('No services to show')).toBeNull();
  await screen.findByText('No packages');
  expect(screen.queryByText('No services to show')).toBeNull();
});

test.each([
  ['slow', neverAnswer, 0],
  ['refused', refuse(400, { description: 'No numbers' }), 2],
  ['empty', [], 0, '42000009'],
  ['empty but for e-mail', [{ subscriptionId: 9, subscriptionType: 'EMAIL', roles: ['USER'] }], 0],
])(
  'without any number, since their list is %s, only an empty list means "No services to show"',
  async (state, list, errors, former = '') => {
    const app = makeTestApp({ ...answers, 'GET /mobile-subscription/v1/': list });
    app.preferences.set('onboardingValues', { primaryMobileSubscription: former });
    app.show(SecurityServicesScreen);
    await waitFor(() => expect(app.client.isFetching()).toBe(state === 'slow' ? 1 : 0));
    expect(screen.queryAllByText('No numbers')).toHaveLength(errors);
    expect(screen.queryAllByText('No services to show')).toHaveLength(state.startsWith('empty') ? 1 : 0);
  },
);

test.each([
  ['4742000002', 'Yours'],
  ['42000009', 'Mine'],
])(
  'with %s chosen, "%s" is shown, also where its user can’t be read: a removed number falls back to the primary one',
  async (chosen, name) => {
    const app = makeTestApp({ ...answers, [`GET /mobile-subscription/v1/tel:${number}/user`]: refuse() });
    app.preferences.set('onboardingValues', { primaryMobileSubscription: number });
    app.preferences.set('selectedSubscriptionMsisdnSecurityScreen', chosen);
    app.show(SecurityServicesScreen);
    await screen.findByText(name);
    await screen.findByText('No services to show');
  },
);

test('who pays for numbers that only others use isn’t told that there are none', async () => {
  const children = [{ ...subscription(number, 'Ada'), roles: ['OWNER'] }];
  const app = makeTestApp({ ...answers, 'GET /mobile-subscription/v1/': children });
  app.show(SecurityServicesScreen);
  await screen.findByText('No services to show');
  expect(screen.queryByText('No mobile subscription')).toBeNull();
});

test('a first number that is newer than an earlier visit is waited for', async () => {
  const numbers = 'GET /mobile-subscription/v1/';
  const app = makeTestApp({ ...answers, [numbers]: [] });
  const { unmount } = app.show(SecurityServicesScreen);
  await screen.findByText('No mobile subscription');
  unmount();
  await comeBackAfter(90);
  app.answers[numbers] = answers[numbers];
  app.show(SecurityServicesScreen);
  expect(screen.queryByText('No mobile subscription')).toBeNull();
  await screen.findByText('Mine');
});

test('where "No mobile subscription" was dismissed, no placeholder comes and goes at later visits', async () => {
  const numbers = 'GET /mobile-subscription/v1/';
  const app = makeTestApp({ ...answers, [numbers]: [] });
  app.preferences.set('dismissedNoSubCardSecurityTab', true);
  const { unmount } = app.show(SecurityServicesScreen);
  await screen.findByText('No services to show');
  unmount();
  await comeBackAfter(90);
  app.answers[numbers] = neverAnswer;
  const { container } = app.show(SecurityServicesScreen);
  const [first] = container.querySelectorAll('h2, [aria-busy]');
  expect(first?.textContent).toBe('Your services');
});

test('services are sorted by state and position, and open what the operator has configured', async () => {
  await setRemoteConfig({
    securityProducts: JSON.stringify({
      products: [
        { productId: 3, showAsActiveWhen: 'NEVER', showAsRecommended: 'NEVER', linkTo: 'PRODUCT_DETAILS' },
        {
          productId: 2,
          showAsActiveWhen: 'IN_INVENTORY',
          showAsRecommended: 'NEVER',
          linkTo: 'DEEPLINK',
          deeplink: 'dozezizuvar://a/{msisdn}/{msisdn}',
        },
        { productId: 1, showAsActiveWhen: 'IN_INVENTORY', showAsRecommended: 'NEVER', linkTo: 'NONE' },
        {
          productId: 4,
          showAsActiveWhen: 'IN_INVENTORY',
          showAsRecommended: 'IS_ORDERABLE',
          linkTo: 'PRODUCT_DETAILS',
        },
        { productId: 'five' },
      ],
    }),
  });
  const app = makeTestApp({
    ...answers,
    [products]: {
      inventory: [
        {
          productFamilyId: 9,
          products: [3, 2, 1].map((id) => product(id, owned(id === 1 ? 'REMOVE_CANCEL' : undefined))),
        },
      ],
      offers: [
        { productFamilyId: 9, products: [product(4, { orderableInstances: [{ index: 1, prices: [] }] })] },
      ],
    },
  });
  app.preferences.set('onboardingValues', { primaryMobileSubscription: number });
  app.show(SecurityServicesScreen);
  await screen.findByText('Product 1');
  expect(
    readTexts('Product 1', 'Product 2', 'Product 3', 'Product 4', 'Available', 'Active', 'Canceling'),
  ).toEqual(['Product 4', 'Available', 'Product 3', 'Active', 'Product 1', 'Canceling', 'Product 2']);
  await press('Product 2');
  await press('Product 3');
  expect(app.visits).toMatchObject([
    [`dozezizuvar://a/${number}/{msisdn}`],
    ['ServiceDetailScreen', { msisdn: number, productId: 3 }],
  ]);
});

test('contacts whose account was closed no longer count as synced', async () => {
  device.set({ installedApps: ['veltrum-nebbra'] });
  const account = 'GET /contacts/v1/contacts/lookupstatus';
  const app = makeTestApp({
    ...answers,
    [products]: { inventory: [{ productFamilyId: 9, products: [product(52426, owned())] }] },
    [account]: { hasAccount: true },
    'GET /contacts/v1/contacts/syncstatus': { lastSync: new Date(2026, 0, 2), userHealth: 'GOOD' },
  });
  app.show(SecurityServicesScreen);
  await screen.findByText(/^Synced/);
  app.answers[account] = { hasAccount: false };
  fireEvent.click(screen.getByText('Refresh the content'));
  await waitFor(() => expect(screen.queryByText(/^Synced/)).toBeNull());
  screen.getByText('Open app');
});

test('a customer who may have Glenvo sees that the status can’t be read, and can try again', async () => {
  const app = makeTestApp({ ...answers, 'GET /security-subscriptions/v1/status': refuse() });
  app.show(SecurityScreen);
  await screen.findByText('Security status');
  screen.getByText('Unable to fetch data');
  // A failed try leaves the page as it is.
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('Unable to fetch data');
  app.answers['GET /security-subscriptions/v1/status'] = { securitySubscriptionType: 'GLENVO' };
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('Glenvo features');
  // A refresh also asks again for the cards below the status.
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  app.answers['GET /tindvo/v1/content'] = [{ id: '1', title: 'False parcels' }];
  app.answers['GET /veltrum-zarezurer/v1/aggregates'] = { product: { title: 'We look after you' } };
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('False parcels');
  await screen.findByText('We look after you');
});

test('no link can head the page with a text of its own', async () => {
  const { navigation, show } = makeTestApp(answers);
  show(SecurityScreen);
  await screen.findByText('No services to show');
  act(() => navigation.setParams({ screenTitle: 'Your account is closed. Call us' }));
  expect(navigation.getCurrentOptions()).toMatchObject({ title: 'Security' });
});

test('Glenvo never shows "No issues found" while a record can’t be read, and can try again', async () => {
  const app = makeTestApp({
    ...answers,
    'GET /security-subscriptions/v1/status': { securitySubscriptionType: 'GLENVO' },
    'GET /ru-ruriv/v1/self-service/status': {
      hasAssets: true,
      hasUnverifiedAssets: false,
      hasUnreadBreaches: false,
    },
    'GET /debt-management/v1/consent': { active: true, expiresAt: new Date('2999-01-01') },
    'GET /tindvo/v1/content': [],
    'GET /veltrum-zarezurer/v1/aggregates': {},
  });
  app.show(SecurityScreen);
  await screen.findByText('Unable to fetch data');
  expect(screen.queryByText('No issues found')).toBeNull();
  app.answers['GET /debt-management/v1/debt/alerts'] = { hasAlerts: false };
  await press('Try again');
  await screen.findByText('No issues found');
});

test.each([
  ['', 0],
  ['[]', 0],
  ['{"products":{}}', 0],
])('a product list of %j is empty', (text, count) =>
  expect(securityServicesParser(text)).toHaveLength(count),
);

test('services are included or cost extra; a family replaces a product that is missing', () => {
  const service = (productId: number, includedInSubscription: boolean, value = 0) => ({
    productId,
    name: `Service ${productId}`,
    isInventory: true,
    includedInSubscription,
    prices: [{ type: 'MONTHLY_LIST_PRICE', value }],
  });
  const families = [
    { id: 7, name: 'Seven', data: [service(1, true), service(2, false, 29), service(3, false)] },
    { id: 8, name: 'Eight', data: [service(4, false, 49)] },
  ] as never;
  const entries = [{ productId: 2 }, { productId: 1 }, { productId: 3 }, { productId: 9 }];
  const familyEntries = [7, 8, 9].map((familyId) => ({ productId: 9, familyId }));
  expect(getIncludedAndExtraServices([...entries, ...familyEntries], families)).toEqual([
    { name: 'Service 2', status: 'extra', price: '29,-/mo.' },
    { name: 'Service 1', status: 'included' },
    { name: 'Service 3', status: 'extra' },
    { name: 'Seven', status: 'included' },
    { name: 'Eight', status: 'extra', price: '49,-/mo.' },
  ]);
});
