import { act, screen, waitFor } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { acceptTerms, fill, isChecked, isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp, setDevice, waysToLeave } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { BalanceDisclaimerScreen } from './BalanceDisclaimerScreen';
import { PrepaidHistoryScreen } from './history/PrepaidHistoryScreen';
import { checkAmount, getMaxAdditionalAmount } from './top-up/checkAmount';
import { PrepaidTopUpConfirmScreen } from './top-up/PrepaidTopUpConfirmScreen';
import { PrepaidTopUpScreen } from './top-up/PrepaidTopUpScreen';

const msisdn = '43221060';
const balance = 'GET /mobile-usage/v2/tel:4743221060/prepaid';
const history = `${balance}/history` as const;
const limits = { minAdditionalAmount: 100, maxAdditionalAmount: 1000, maxFinalBalance: 10_000 };

test.each([
  [0, '100', 100],
  [0, ' 250.50 ', 250.5],
  [0, '150,50', 150.5],
  [0, '1,500', undefined],
  [0, '99', undefined],
  [0, '1001', undefined],
  [0, '', undefined],
  [0, '12a', undefined],
  [0, '1e3', undefined],
  [9500, '500', 500],
  [9500, '600', undefined],
  [9899.9, '100.1', 100.1],
  [10_200, '200', undefined],
])('with %s kr, "%s" tops up %s', (initialBalance, text, expected) => {
  expect(checkAmount(text, { ...limits, initialBalance })).toBe(expected);
});

test.each([
  [0, 1000],
  [9500, 500],
  [9899.9, 100.1],
  [10_200, -200],
])('with %s kr, up to %s can be topped up', (initialBalance, largest) => {
  expect(getMaxAdditionalAmount({ ...limits, initialBalance })).toBe(largest);
});

test('no amount passes the largest balance, not even the first one', async () => {
  const { show, visits } = makeTestApp({ [balance]: { balance: 9850 } });
  show(PrepaidTopUpScreen, { msisdn });
  await screen.findByText('9 850,00 kr');
  expect(screen.queryByText('Continue')).toBeNull();
  screen.getByText('Value must be between 100 and 150');
  await press('Custom amount');
  await screen.findByPlaceholderText('Between 100 and 150');
  expect(isChecked('Custom amount')).toBe(true);
  expect(screen.queryByText(/Value must be/)).toBeNull();
  await fill('Enter desired amount', '200');
  await screen.findByText('Value must be between 100 and 150');
  await fill('Enter desired amount', '150');
  await screen.findByText('10 000,00 kr');
  await press('Continue');
  expect(visits).toEqual([['PrepaidTopUpConfirmScreen', { msisdn, paymentAmount: 150 }]]);
});

test('where nothing can be added, the page says so', async () => {
  const { show } = makeTestApp({ [balance]: { balance: 9950 } });
  show(PrepaidTopUpScreen, { msisdn });
  await screen.findByText(/balance is so high/);
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a balance that can’t be read is tried again; a link without a number asks for one', async () => {
  const { answers, navigation, show } = makeTestApp();
  const { unmount } = show(PrepaidTopUpScreen, { msisdn });
  await screen.findByText('Refused');
  answers[balance] = { balance: null };
  await press('Try again');
  await screen.findByText("We couldn't load the data");
  answers[balance] = { balance: 1 };
  await press('Try again');
  await screen.findByText('1,00 kr');
  unmount();
  show(PrepaidTopUpScreen, {});
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('SelectionSubscriptionScreen'));
});

const orders = '/payment-vipps/v2/orders';
const paymentURL = 'https://www.veltrum.example/pay?app=vipps';
const answersOfPayment = {
  'GET /mobile-subscription/v1/tel:43221060': { roles: [], isCorporate: false },
  [`POST ${orders}`]: { orderId: '1', paymentURL },
  [`DELETE ${orders}/1`]: {},
};

test('an order is sent once, and no other after it is paid', async () => {
  const { answers, navigation, show, visits, writes } = makeTestApp(answersOfPayment);
  const { unmount } = show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await screen.findByRole('checkbox');
  expect(isDisabled('Pay with Vipps')).toBe(true);
  await acceptTerms();
  await press('Pay with Vipps', 2);
  await waitFor(() => expect(visits).toEqual([[paymentURL]]));
  const fallback =
    'dozezizuvar://vipps-receiver?orderId={orderId}&corporate=false&price=300&category=prepaid&vippsApiCategory=PREPAID_TOPUP';
  const order = [`POST ${orders}`, { msisdn, amount: 300, type: 'PREPAID_TOPUP', fallback }];
  expect(writes).toEqual([order]);

  setDevice({ network: 'offline' });
  await press('Pay with Vipps');
  await waitFor(() =>
    expect(visits[1]).toMatchObject([
      'FeedbackScreen',
      { title: 'No internet connection', nextScreen: 'pop' },
    ]),
  );
  act(() => navigation.goBack());
  setDevice({ network: 'wifi' });

  answers[`GET ${orders}/1`] = { orderStatus: 'STARTED' };
  await press('Pay with Vipps');
  await waitFor(() => expect(writes).toEqual([order, [`DELETE ${orders}/1`], order]));

  // The customer has paid, come back without the link, and starts anew.
  answers[`GET ${orders}/1`] = { orderStatus: 'MONEY_RESERVED' };
  unmount();
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 100 });
  const result = ['VippsReceiverScreen', expect.objectContaining({ orderId: '1', price: '300' })];
  await waitFor(() => expect(visits.at(-1)).toEqual(result));
  // While it is being completed, the service may give no status.
  answers[`GET ${orders}/1`] = {};
  act(() => navigation.goBack());
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(visits.slice(-3)).toEqual([result, ['back'], result]));
  expect(writes).toHaveLength(3);
});

test.each([
  ['an unpaid order is taken back', 'STARTED', [`DELETE ${orders}/1`]],
  ['an order that the service has forgotten is left alone', 'NOT_FOUND', []],
])('%s before the next one, also when another number came between', async (_, orderStatus, takenBack) => {
  const other = '43221061';
  let count = 0;
  const { show, visits, writes } = makeTestApp({
    ...answersOfPayment,
    [`GET /mobile-subscription/v1/tel:${other}`]: { roles: [], isCorporate: false },
    [`POST ${orders}`]: () => ({ orderId: String(++count), paymentURL }),
    [`GET ${orders}/1`]: { orderStatus },
  });
  for (const [index, number] of [msisdn, other, msisdn].entries()) {
    const { unmount } = show(PrepaidTopUpConfirmScreen, { msisdn: number, paymentAmount: 300 });
    await acceptTerms();
    await press('Pay with Vipps');
    await waitFor(() => expect(visits).toHaveLength(index + 1));
    unmount();
  }
  expect(writes.map(([request]) => request)).toEqual([
    `POST ${orders}`,
    `POST ${orders}`,
    ...takenBack,
    `POST ${orders}`,
  ]);
});

test('coming back to the app updates the balance, or opens the result of a payment', async () => {
  const { answers, navigation, preferences, show, visits } = makeTestApp({
    ...answersOfPayment,
    [balance]: { balance: 1 },
    [`GET ${orders}/1`]: { orderStatus: 'STARTED' },
  });
  const confirm = show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(visits).toEqual([[paymentURL]]));
  confirm.unmount();
  show(PrepaidTopUpScreen, { msisdn: `47${msisdn}` });
  await screen.findByText('1,00 kr');

  // Another tab of the browser, in view, finds out what became of it, and tells it.
  const setInBackground = (isAway: boolean) => act(() => simulatedAppState.setInBackground(isAway));
  setInBackground(true);
  const started = preferences.get('payments');
  // Payments of an earlier version have this name, and may still be open.
  expect(started).toMatchObject([{ purchase: `top-up of ${msisdn}` }]);
  for (const isShown of [false, true])
    act(() =>
      preferences.set(
        'payments',
        started.map((payment) => ({ ...payment, progress: 'ended', isShown })),
      ),
    );
  setInBackground(false);
  expect(visits).toHaveLength(1);
  act(() => preferences.set('payments', started));

  answers[balance] = { balance: 301 };
  const comeBack = () => [true, false].forEach(setInBackground);
  comeBack();
  await screen.findByText('301,00 kr');
  answers[`GET ${orders}/1`] = { orderStatus: 'MONEY_RESERVED' };
  comeBack();
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('VippsReceiverScreen'));

  // Who left before the order was complete would otherwise take this result for that of the next payment.
  act(() => navigation.goBack());
  await screen.findByText('301,00 kr');
  expect(navigation.getCurrentRoute()?.name).not.toBe('VippsReceiverScreen');
  answers[`GET ${orders}/1`] = { orderStatus: 'COMPLETE_SUCCESS' };
  comeBack();
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('VippsReceiverScreen'));
});

test('nothing is paid while the terms can’t be read', async () => {
  const { answers, show } = makeTestApp();
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await screen.findByText('Try again');
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.queryByLabelText('Pay with Vipps')).toBeNull();
  Object.assign(answers, answersOfPayment);
  await press('Try again');
  await screen.findByLabelText('Pay with Vipps');
});

test('without the payment app the order is taken back', async () => {
  device.set({ installedApps: [] });
  const { show, visits, writes } = makeTestApp(answersOfPayment);
  device.set({ installedApps: [] });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(visits[0]?.[1]).toMatchObject({ description: /Unable to open Vipps/ }));
  expect(writes.map(([request]) => request)).toEqual([`POST ${orders}`, `DELETE ${orders}/1`]);
});

test.each(waysToLeave)('a payment doesn’t open once its page is %s', async (_, leave) => {
  let answer = () => {};
  const { navigation, show, visits, writes } = makeTestApp({
    ...answersOfPayment,
    [`POST ${orders}`]: () =>
      new Promise((resolve) => {
        answer = () => resolve({ orderId: '1', paymentURL });
      }),
  });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(writes).toHaveLength(1));
  act(() => leave(navigation));
  answer();
  await waitFor(() => expect(writes.at(-1)).toEqual([`DELETE ${orders}/1`]));
  expect(visits).toHaveLength(1);
});

test('an earlier payment that turns out to be paid opens no result over another page', async () => {
  let answer = () => {};
  const { answers, navigation, requests, show, visits } = makeTestApp({
    ...answersOfPayment,
    [`GET ${orders}/1`]: { orderStatus: 'STARTED' },
  });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(visits).toHaveLength(1));
  answers[`GET ${orders}/1`] = () =>
    new Promise((resolve) => {
      answer = () => resolve({ orderStatus: 'MONEY_RESERVED' });
    });
  requests.length = 0;
  await press('Pay with Vipps');
  await waitFor(() => expect(requests).toContain(`GET ${orders}/1`));
  act(() => navigation.navigate('Shop'));
  await act(async () => answer());
  expect(navigation.getCurrentRoute()?.name).toBe('Shop');
});

test('a payment that never opened isn’t said to have gone through', async () => {
  const lost = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
  const { show, visits } = makeTestApp({ ...answersOfPayment, [`POST ${orders}`]: lost });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(visits).toMatchObject([['FeedbackScreen', { title: 'Error' }]]));
});

test('nothing else is paid until an unopened payment is taken back', async () => {
  const { navigation, show, writes } = makeTestApp({
    ...answersOfPayment,
    [`POST ${orders}`]: () => {
      act(() => navigation.navigate('Shop'));
      return { orderId: '1', paymentURL };
    },
    [`DELETE ${orders}/1`]: neverAnswer,
  });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(writes).toHaveLength(2));
  act(() => navigation.goBack());
  expect(screen.queryByLabelText('Pay with Vipps')).toBeNull();
});

test('a refused payment is told once', async () => {
  const { locator, navigation, show } = makeTestApp({ ...answersOfPayment, [`POST ${orders}`]: refuse(400) });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('FeedbackScreen'));
  expect(locator.getSnackService().snacks$.get()).toEqual([]);
});

test('a refused payment opens nothing over another page: a snack tells', async () => {
  let refusePayment = () => {};
  const { locator, navigation, show, writes } = makeTestApp({
    ...answersOfPayment,
    [`POST ${orders}`]: () =>
      new Promise((_, reject) => {
        refusePayment = () => reject(new Error('No payments today'));
      }),
  });
  show(PrepaidTopUpConfirmScreen, { msisdn, paymentAmount: 300 });
  await acceptTerms();
  await press('Pay with Vipps');
  await waitFor(() => expect(writes).toHaveLength(1));
  act(() => navigation.navigate('Shop'));
  await act(async () => refusePayment());
  expect(locator.getSnackService().snacks$.get()).toMatchObject([
    { message: ['Top up balance', 'Error', 'No payments today'] },
  ]);
  expect(navigation.getCurrentRoute()?.name).toBe('Shop');
  act(() => navigation.goBack());
  await screen.findByLabelText('Pay with Vipps');
});

test('top-ups stand latest first; a history that can’t be read is an error', async () => {
  const { answers, show } = makeTestApp({ [balance]: { balance: 1 } });
  show(PrepaidHistoryScreen, { msisdn });
  await screen.findByText('Refused');
  const recharge = { paidAmount: 200 };
  answers[history] = [
    { ...recharge, timestamp: new Date(2024, 0, 5) },
    { ...recharge, bonusAmount: 50, timestamp: new Date(2024, 1, 6) },
  ];
  await press('Try again');
  await waitFor(() => expect(screen.getAllByText('200,00 kr')).toHaveLength(2));
  const dates = screen.getAllByText(/2024/).map(({ textContent }) => textContent);
  expect(dates).toEqual(['Feb 06, 2024', 'Jan 05, 2024']);
  screen.getByText('+50,00 bonus');
  screen.getByText('+0,00 bonus');
});

test('the notice about the balance can be left when nobody waits for its answer', async () => {
  const { show, visits } = makeTestApp({
    'GET /mobile-usage/v2/tel:43221060/prepaid': { balance: 250.5 },
  });
  show(BalanceDisclaimerScreen, { msisdn });
  await screen.findByText('Remaining balance: 250,50 kr');
  await press('Continue');
  expect(visits).toEqual([['back']]);
});
