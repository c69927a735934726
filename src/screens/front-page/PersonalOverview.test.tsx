import type { QueryClient } from '@tanstack/react-query';
import { act, screen, waitFor } from '@testing-library/react';
import { millisecondsInDay, millisecondsInMinute } from 'date-fns/constants';
import { getGetSettingsForLoggedInUserQueryKey } from '@/api-client';
import { wait } from '@/core/wait';
import * as contentModule from '@/framework/content/makeScreenContent';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setDevice, setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { makeMobileInvoice } from '../../../local/operator/people/build/invoice';
import { PersonalOverview } from './PersonalOverview';

const insurances = 'GET /hardware-subscriptions/v1/users/myself/insurance-subscriptions';
const answers = {
  'GET /mobile-subscription/v1/': [],
  'GET /fixed-consumer/v1/me/subscriptions': [],
  'GET /fixed-subscription/v2/subscriptions': { subscriptions: [] },
  'GET /fixed-order-search/v2/orders': [],
  'GET /lyndaro/v1/me/bundles': { subscribedBundles: [] },
  'GET /agreements/v1/': {},
  'GET /handsets/v1/': [],
  'GET /hardware-subscriptions/v1/users/myself/downpayment-subscriptions': { downPayments: [] },
  'GET /hardware-subscriptions/v1/users/myself/duvo-subscriptions': { duvoSubscriptions: [] },
  [insurances]: { insurances: [] },
};
const orders = 'GET /mobile-self-service/v1/ruza-veltrum/pendingOrders';

test.each([
  ['a number may be on its way', answers, /Couldn't load mobile subscription/],
  ['nothing is on its way', { ...answers, [orders]: [] }, /No subscription\?/],
])('when %s, a customer without a number is told so', async (_, given, text) => {
  makeTestApp(given).show(PersonalOverview);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('insurances that can’t be read don’t look like none to a customer without a subscription', async () => {
  const { [insurances]: _unread, ...others } = answers;
  makeTestApp({ ...others, [orders]: [] }).show(PersonalOverview);
  expect(await screen.findByText('No subscription?')).toBeTruthy();
  expect(await screen.findByText('Could not load insurances')).toBeTruthy();
});

const number = {
  msisdn: '4742000001',
  subscriptionType: 'VOICE',
  roles: ['OWNER', 'USER'],
};

const devices = 'GET /hardware-subscriptions/v1/users/myself/duvo-subscriptions';
test.each([
  ['a customer sees the number that somebody else uses', [], '420 00 001'],
  ['a customer who would be offered plans is told so', [{}], /Couldn't load mobile subscription/],
])('while orders can’t be read, %s', async (_, duvoSubscriptions, text) => {
  const numbers = [{ ...number, roles: ['OWNER'] }];
  const given = { ...answers, 'GET /mobile-subscription/v1/': numbers, [devices]: { duvoSubscriptions } };
  const { client, show } = makeTestApp(given);
  // Nobody waits for the next try who doesn't need the orders.
  client.setQueryDefaults([orders.replace('GET ', '')], {
    retry: !duvoSubscriptions.length,
    retryDelay: 60_000,
  });
  show(PersonalOverview);
  await screen.findByText(text);
});

const list = 'GET /mobile-subscription/v1/';
test.each([0, 1])(
  'a first number that is newer than an earlier visit is waited for, or read again, with %i agreements',
  async (count) => {
    const duvoSubscriptions = Array(count).fill({});
    const app = makeTestApp({ ...answers, [orders]: [], [devices]: { duvoSubscriptions } });
    app.client.setQueryData([list.replace('GET ', '')], [], { updatedAt: 1 });
    let answer = () => {};
    const refuseLater = () => new Promise((resolve) => (answer = () => resolve(refuse())));
    app.answers[list] = refuseLater;
    app.show(PersonalOverview);
    await waitFor(() => expect(app.client.isFetching()).toBe(1));
    // The rest of the page doesn't wait for it.
    await screen.findByText('Explore plans');
    expect(screen.queryByText('No subscription?')).toBeNull();
    await act(async () => answer());
    await press('Try again');
    expect(screen.queryByText(/No subscription\?|Try again/)).toBeNull();
    app.answers[list] = [number];
    await act(async () => answer());
    await press('Try again');
    await screen.findByText('420 00 001');
  },
);

test('internet that an earlier visit lacked isn’t said to be none when it can’t be read', async () => {
  const internet = 'GET /fixed-subscription/v2/subscriptions';
  const { client, show } = makeTestApp({ ...answers, [orders]: [], [internet]: refuse() });
  client.setQueryData([internet.replace('GET ', '')], { subscriptions: [] }, { updatedAt: 1 });
  show(PersonalOverview);
  await screen.findByText('Explore plans');
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(screen.queryByText('No subscription?')).toBeNull();
});

test.each([
  ['the customer', ['OWNER', 'USER']],
  ['somebody else', ['OWNER']],
])('a number that has just arrived for %s isn’t on its way as well', async (_, roles) => {
  const order = {
    msisdn: '42000001',
    orderType: 'IMPORT',
    orderDate: '2024-05-17',
    simCards: [{ iccId: '89' }],
  };
  const arrived = { ...number, roles, subscriptionProductId: 55102 };
  const given = { ...answers, [orders]: [order], 'GET /mobile-subscription/v1/': [arrived] };
  const { client, show } = makeTestApp(given);
  show(PersonalOverview);
  await screen.findByText('420 00 001');
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(screen.queryAllByText(/Porting|Welcome to Veltrum/)).toEqual([]);
});

const { 'GET /fixed-consumer/v1/me/subscriptions': _, ...withoutInternet } = answers;
const fixedOrders = 'GET /fixed-order-search/v2/orders';
const order = {
  orderId: 'F1',
  owner: {},
  statusDescription: 'Received',
  installationAddress: { streetAddress: 'Furustubben 21' },
};
test.each([
  ['as a segment', 'true', [], ['Internet']],
  ['by address', 'false', [order], ['Furustubben 21', 'Try again']],
])('internet that can’t be read %s never looks like none beside a number', async (_, flag, found, texts) => {
  setRemoteConfig({ featureFlagShowInternetTab: flag, featureFlagShowTV: 'false' });
  const given = { ...withoutInternet, [orders]: [], 'GET /mobile-subscription/v1/': [number] };
  if (flag === 'false') delete (given as Partial<typeof given>)['GET /fixed-subscription/v2/subscriptions'];
  makeTestApp({ ...given, [fixedOrders]: found }).show(PersonalOverview);
  for (const text of ['420 00 001', ...texts]) await screen.findByText(text);
});

const withUnreadOrders = {
  ...answers,
  [orders]: [],
  [fixedOrders]: refuse(),
  'GET /mobile-subscription/v1/': [number],
  'GET /fixed-subscription/v1/devices': { devices: [] },
};
test.each([
  ['the customer asks', () => press('Try again')],
  ['the app asks by itself', (client: QueryClient) => act(() => client.refetchQueries())],
])('when %s again for unread orders of internet, the page stays with them', async (_who, askAgain) => {
  const app = makeTestApp({ ...withUnreadOrders });
  app.show(PersonalOverview);
  await press('Internet');
  app.answers[fixedOrders] = [order];
  await askAgain(app.client);
  await screen.findByText('Furustubben 21');
});

const home = { subscriptions: [{ id: '5', category: 'BB', address: { addressLine1: 'Furustubben 21' } }] };
test.each<[segment: string, late: keyof Answers, other: string, known: string]>([
  ['Internet', 'GET /fixed-subscription/v2/subscriptions', 'Mobile', '420 00 001'],
  ['Mobile', 'GET /mobile-subscription/v1/', 'Internet', 'Furustubben 21'],
])(
  'when another try at "%s" takes long, what is known doesn’t wait for it',
  async (segment, late, other, known) => {
    const given = {
      ...withUnreadOrders,
      [fixedOrders]: [],
      'GET /fixed-subscription/v2/subscriptions': home,
    };
    const app = makeTestApp({ ...given, [late]: refuse() });
    app.show(PersonalOverview);
    await press(segment);
    app.answers[late] = neverAnswer;
    await press('Try again');
    expect(screen.queryByText('Try again')).toBeNull();
    await press(other);
    await screen.findByText(known);
  },
);

test.each([
  ['without a network', () => setDevice({ network: 'offline' })],
  ['when the rest is late', () => act(() => jest.advanceTimersByTime(10_000))],
])('%s, the numbers that are known don’t wait for the rest', async (_, happen) => {
  jest.useFakeTimers({ advanceTimers: true });
  const given = { ...answers, [orders]: [], 'GET /mobile-subscription/v1/': [number] };
  const { client, show } = makeTestApp({ ...given, 'GET /fixed-consumer/v1/me/subscriptions': neverAnswer });
  show(PersonalOverview);
  await waitFor(() => expect(client.isFetching()).toBe(1));
  expect(screen.queryByText('420 00 001')).toBeNull();
  happen();
  expect(await screen.findByText('420 00 001')).toBeTruthy();
});

test.each([
  ['insurances', 'it', insurances, {}],
  ['orders', 'it', orders, { [insurances]: { insurances: [{}] } }],
  ['numbers', 'it once chosen', 'GET /mobile-subscription/v1/', {}],
])('a customer with internet at home, whose %s are late, sees %s', async (_, seen, late, given) => {
  jest.useFakeTimers({ advanceTimers: true });
  const known = { ...answers, [orders]: [], 'GET /fixed-subscription/v2/subscriptions': home, ...given };
  const { client, show } = makeTestApp({ ...known, [late]: neverAnswer });
  show(PersonalOverview);
  await waitFor(() => expect(client.isFetching()).toBe(1));
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.queryAllByText('Furustubben 21')).toHaveLength(seen === 'it' ? 1 : 0);
  // A number may be on its way.
  expect(screen.queryByText('No subscription?')).toBeNull();
  if (seen !== 'it') {
    await press('Internet');
    // The way back to the numbers.
    screen.getByText('Mobile');
  }
  await screen.findByText('Furustubben 21');
});

test('while internet at home is late, a customer without a number isn’t said to have no subscription', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const late = { 'GET /fixed-subscription/v2/subscriptions': neverAnswer };
  const { client, show } = makeTestApp({ ...answers, [orders]: [], ...late });
  show(PersonalOverview);
  await waitFor(() => expect(client.isFetching()).toBe(1));
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.queryAllByText(/No subscription\?|Can't see your subscription\?/)).toEqual([]);
});

test.each([
  ['a customer', 'GET /customers/v1/', { firstName: 'Nora', birthDate: {} }],
  ['internet', 'GET /fixed-consumer/v1/me/subscriptions', [{}]],
  ['equipment', 'GET /fixed-subscription/v1/devices', { devices: [{ id: 1, deviceName: {} }] }],
  ['streaming', 'GET /lyndaro/v1/me/bundles', { subscribedBundles: [null] }],
])('a malformed record of %s leaves the rest of the page', async (_, path, answer) => {
  const given = { ...answers, [orders]: [], 'GET /mobile-subscription/v1/': [number], [path]: answer };
  makeTestApp(given).show(PersonalOverview);
  await screen.findByText('420 00 001');
});

test('company equipment that could not be read leaves the other services in place while it is read again', async () => {
  const employee = { ...number, hasOstrik: true };
  const given = { ...answers, [orders]: [], [devices]: { duvoSubscriptions: [{}] } };
  const app = makeTestApp({ ...given, 'GET /mobile-subscription/v1/': [employee] });
  app.show(PersonalOverview);
  await screen.findByText('Could not load Ostrik');
  app.answers['GET /ostrik-subscription/v1/info'] = neverAnswer;
  await comeBackAfter(2);
  expect(app.client.isFetching()).toBe(1);
  screen.getByText('Could not load Ostrik');
});

test('a page that stays open over midnight tells anew when an invoice is due', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  setRemoteConfig({ featureFlagMoveInvoicesToBottomTab: 'false' });
  const dueDate = new Date(Date.now() + millisecondsInDay);
  const bills = {
    invoices: [makeMobileInvoice('1', { amount: 1, dueDate })],
    creditMemos: [],
    vippsReceipts: [],
  };
  makeTestApp({
    ...answers,
    [orders]: [],
    'GET /mobile-subscription/v1/': [number],
    'GET /invoices/v1/transactions': bills,
    'GET /fixed-invoice/v1/transactions': [],
  }).show(PersonalOverview);
  await screen.findByText('1 Due tomorrow');
  jest.setSystemTime(Date.now() + millisecondsInDay);
  await act(() => jest.advanceTimersByTimeAsync(millisecondsInMinute));
  screen.getByText('1 Due today');
});

test('an earlier visit without a bill doesn’t tell that there is none by now', async () => {
  setRemoteConfig({ featureFlagMoveInvoicesToBottomTab: 'false' });
  const bills = 'GET /fixed-invoice/v1/transactions';
  const none = { invoices: [], creditMemos: [], vippsReceipts: [] };
  const given = { ...answers, [orders]: [], 'GET /invoices/v1/transactions': none, [bills]: [] };
  const app = makeTestApp({ ...given, 'GET /mobile-subscription/v1/': [number] });
  const { unmount } = app.show(PersonalOverview);
  await screen.findByText('No unpaid invoices');
  unmount();
  await comeBackAfter(90);
  app.answers[bills] = neverAnswer;
  app.show(PersonalOverview);
  await screen.findByText('420 00 001');
  expect(screen.queryByText('No unpaid invoices')).toBeNull();
});

test('the page isn’t drawn anew when another one covers it or changes a setting, nor on the way back', async () => {
  const draw = jest.spyOn(contentModule, 'makeScreenContent');
  const settings = 'GET /customer-settings/v1/customer';
  const app = makeTestApp({ ...answers, [orders]: [], [settings]: [] });
  app.show(PersonalOverview);
  await screen.findByText('No subscription?');
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  // Most of the page is drawn a moment after its top.
  await act(() => wait(100));
  draw.mockClear();
  act(() => app.navigation.navigate('Shop'));
  app.answers[settings] = [{ key: 'darkMode', value: 'on' }];
  await act(() => app.client.invalidateQueries({ queryKey: getGetSettingsForLoggedInUserQueryKey() }));
  act(() => app.navigation.goBack());
  expect(draw).not.toHaveBeenCalled();
});
