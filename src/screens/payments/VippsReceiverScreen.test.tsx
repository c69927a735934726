import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react';
import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import type { AppStackParams } from '@/framework/navigation/types';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer } from '@/screens/shared/testing/serveAnswers';
import { describeOrderStatus } from './model/describeOrderStatus';
import { VippsReceiverScreen } from './VippsReceiverScreen';

const topUp = { orderId: '7', category: 'prepaid', vippsApiCategory: 'PREPAID_TOPUP', price: '300' };

test.each<[OrderStatusResponse, string | undefined, string?]>([
  [{}, undefined],
  [{ orderStatus: 'MONEY_RESERVED' }, undefined],
  [{ orderStatus: 'COMPLETE_SUCCESS' }, 'success: Payment complete', '300,00 kr'],
  [{ orderStatus: 'COMPLETE_CANCELLED' }, 'warning: Payment canceled'],
  [{ orderStatus: 'CANCELLED' }, 'critical: Error', 'There was an issue with your payment. Please try again'],
  [{ orderStatus: 'COMPLETE_FAILED' }, 'critical: Error', 'Could not add the product to your subscription'],
  [{ orderStatus: 'COMPLETE_FAILED', errorMessage: 'No money' }, 'critical: No money', 'Oops'],
  [{ orderStatus: 'MONEY_RESERVED', errorCode: 'x' }, 'critical: Error', 'Oops'],
  [{ orderStatus: 'STARTED' }, 'warning: There was an problem checking the status'],
  [{ orderStatus: 'NOT_FOUND' }, 'warning: There was an problem checking the status'],
])('%j reads "%s"', (status, title, description = '') => {
  makeTestApp();
  const feedback = describeOrderStatus(status, { kind: 'top-up', amount: 300 }).feedback;
  expect(feedback && `${feedback.status}: ${feedback.title}`).toEqual(
    title === undefined ? undefined : expect.stringContaining(title),
  );
  expect(feedback?.description ?? '').toContain(description);
});

test('a failed add-on is called by its kind, and only a top-up is tracked as an order', () => {
  const describe = (
    orderStatus: OrderStatusResponse['orderStatus'],
    kind: 'top-up' | 'add-on',
    amount = 300,
  ) => describeOrderStatus({ orderStatus }, { kind, amount }).feedback;
  expect(describe('COMPLETE_FAILED', 'add-on')?.description).toContain('data package');
  expect(describe('COMPLETE_SUCCESS', 'add-on')?.orderAnalytics).toBeUndefined();
  expect(describe('COMPLETE_SUCCESS', 'add-on', 0)?.description).toBeUndefined();
  expect(describe('COMPLETE_SUCCESS', 'top-up')?.orderAnalytics).toMatchObject({ one_time_price: '300' });
});

test('follows the order until it is complete, refetches the balance and prevents a second payment', async () => {
  const balance = ['/mobile-usage/v2/tel:4743221060/prepaid'];
  const refused = { orderStatus: 'STARTED', errorMessage: 'Card refused' };
  const statuses = [{ orderStatus: 'STARTED' }, refused, { orderStatus: 'MONEY_RESERVED' }];
  const { client, locator, navigation, show } = makeTestApp({
    'GET /payment-vipps/v2/orders/7': () => statuses.shift() ?? { orderStatus: 'COMPLETE_SUCCESS' },
  });
  const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  client.setQueryData(balance, { balance: 100 });
  client.setQueryData([...balance, 'facts'], { balance: 100 });
  show(VippsReceiverScreen, { ...topUp, name: 'Refill', corporate: false });
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: 'warning' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ title: 'Card refused' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: 'success' }), {
    timeout: 8000,
  });
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'ScreenBelow',
    'FeedbackScreen',
  ]);
  const purchases = trackEvent.mock.calls.filter(([event]) => event === 'purchase');
  expect(purchases).toEqual([['purchase', expect.objectContaining({ product_names: '["Refill"]' })]]);
  for (const key of [balance, [...balance, 'facts']])
    expect(client.getQueryState(key)?.isInvalidated).toBe(true);
});

const Tab = createNativeStackNavigator<AppStackParams>();
const TabWithPayment = () => (
  <Tab.Navigator>
    <Tab.Screen name="VippsReceiverScreen" initialParams={topUp}>
      {({ navigation }) => <VippsReceiverScreen params={topUp} navigation={navigation} />}
    </Tab.Screen>
    <Tab.Screen name="FeedbackScreen">{() => null}</Tab.Screen>
  </Tab.Navigator>
);

test('a refused card takes nobody back from another tab, also when an earlier status lies above the page', async () => {
  const status = 'GET /payment-vipps/v2/orders/7';
  const { answers, locator, navigation, show } = makeTestApp({ [status]: { orderStatus: 'STARTED' } });
  show(TabWithPayment);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FeedbackScreen'));
  act(() => navigation.navigate('Shop'));
  answers[status] = { orderStatus: 'STARTED', errorCode: 41 };
  await waitFor(() => expect(locator.getSnackService().snacks$.get()).toHaveLength(1));
  expect(navigation.getCurrentRoute()?.name).toBe('Shop');
  act(() => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: 'critical' }));
});

test('a refusal takes nobody back from another page: a snack tells, and later its own page', async () => {
  const status = 'GET /payment-vipps/v2/orders/7';
  const { answers, getStack, locator, navigation, show } = makeTestApp({
    [status]: { orderStatus: 'STARTED' },
  });
  const snacks = () => locator.getSnackService().snacks$.get();
  show(VippsReceiverScreen, topUp);
  const open = ['ScreenBelow', 'VippsReceiverScreen', 'FeedbackScreen'];
  await waitFor(() => expect(getStack()).toEqual(open));
  act(() => navigation.navigate('Shop'));
  answers[status] = { orderStatus: 'COMPLETE_FAILED' };
  await waitFor(() => expect(snacks()).toHaveLength(1));
  expect(getStack()).toEqual([...open, 'Shop']);
  act(() => navigation.goBack());
  await waitFor(() => expect(getStack()).toEqual(['ScreenBelow', 'FeedbackScreen']));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ status: 'critical' });
  expect(snacks()).toHaveLength(1);
});

test.each([
  ['top-up' as const, topUp],
  ['add-on' as const, { ...topUp, category: 'Addon', vippsApiCategory: 'PRIVATE_PAY_PRODUCTS' }],
])(
  'who leaves before the end of %s is told of it, once, and sees what it has changed',
  async (kind, params) => {
    const balance = ['/mobile-usage/v2/tel:4743221060/prepaid'];
    const status = 'GET /payment-vipps/v2/orders/7';
    const { answers, client, locator, navigation, preferences, requests, show } = makeTestApp({
      [status]: { orderStatus: 'MONEY_RESERVED' },
    });
    preferences.set('payments', [
      { kind, id: '7', purchase: '', amount: 300, progress: 'open', startedAt: Date.now() },
    ]);
    show(VippsReceiverScreen, params);
    await waitFor(() => expect(requests).toEqual([status]));
    act(() => navigation.goBack());
    client.setQueryData(balance, { balance: 100 });
    answers[status] = { orderStatus: 'COMPLETE_SUCCESS' };
    await waitFor(() => expect(client.getQueryState(balance)?.isInvalidated).toBe(true));
    expect(locator.getSnackService().snacks$.get()).toMatchObject([
      { message: ['Payment complete', '300,00 kr'] },
    ]);
    expect(preferences.get('payments')).toEqual([]);
  },
);

test('a result is asked for once every two seconds, and told to who leaves its page after more than a minute', async () => {
  jest.useFakeTimers();
  const status = 'GET /payment-vipps/v2/orders/7';
  const { answers, locator, navigation, preferences, requests, show } = makeTestApp({
    [status]: { orderStatus: 'MONEY_RESERVED' },
  });
  preferences.set('payments', [
    { kind: 'top-up', id: '7', purchase: '', amount: 300, progress: 'open', startedAt: Date.now() },
  ]);
  show(VippsReceiverScreen, topUp);
  for (let seconds = 0; seconds < 70; seconds += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(requests).toHaveLength(36);
  act(() => navigation.goBack());
  await act(() => jest.advanceTimersByTimeAsync(5000));
  answers[status] = { orderStatus: 'COMPLETE_SUCCESS' };
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(locator.getSnackService().snacks$.get()).toHaveLength(1);
});

test('a status that can’t be read is an error, not an endless wait', async () => {
  const { answers, requests, show } = makeTestApp();
  show(VippsReceiverScreen, topUp);
  await screen.findByText('Try again');
  // The next read is under way.
  answers['GET /payment-vipps/v2/orders/7'] = neverAnswer;
  await waitFor(() => expect(requests).toHaveLength(2));
  screen.getByText('Try again');
});
