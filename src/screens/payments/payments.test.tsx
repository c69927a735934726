import { act, waitFor } from '@testing-library/react';
import { millisecondsInHour } from 'date-fns/constants';
import type { StartedPayment } from '@/core/preferences/schema';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer } from '@/screens/shared/testing/serveAnswers';

const order = (orderStatus: string, errorCode?: number): Answers => ({
  'GET /payment-vipps/v2/orders/7': { orderStatus, errorCode },
});
const agreement = (status: string): Answers => ({
  'GET /employee-payment/v1/agreement': { status, productOfferName: 'Data' },
});
const bill = (remainingAmount: number, facts = {}): Answers => ({
  'GET /invoices/v1/transactions': {
    invoices: [{ invoiceId: '7', remainingAmount, ...facts }],
    creditMemos: [],
    vippsReceipts: [],
  },
});
const FrontPage = () => null;
const payment = {
  kind: 'top-up',
  id: '7',
  purchase: '',
  msisdn: '42000001',
  productId: 1,
  amount: 300,
  progress: 'open',
} as const;
const stillOpen = { kept: [{ progress: 'open' }] };
const ended = { kept: [{ progress: 'ended' }] };

test.each<
  [string, Partial<StartedPayment>, Answers, isDecided: boolean, { kept?: object[]; snack?: string }]
>([
  ['an order may still be paid', {}, order('STARTED'), false, stillOpen],
  ['an order whose first card was refused may still be paid', {}, order('STARTED', 41), false, stillOpen],
  ['an order is paid', {}, order('MONEY_RESERVED'), false, { kept: [{ progress: 'pending' }] }],
  ['an order is complete', {}, order('COMPLETE_SUCCESS'), true, ended],
  ['an order was cancelled in the payment app', {}, order('COMPLETE_CANCELLED'), true, {}],
  ['an order’s time has run out', {}, order('CANCELLED'), true, {}],
  ['what is paid can’t be delivered', {}, order('COMPLETE_FAILED'), true, ended],
  [
    'the same, after its page was left',
    { isShown: true },
    order('COMPLETE_FAILED'),
    true,
    { snack: 'Error' },
  ],
  [
    'a result was left before it was read',
    { progress: 'ended', isShown: true },
    order('COMPLETE_SUCCESS'),
    true,
    { snack: 'Payment complete' },
  ],
  ['an agreement is approved', { kind: 'agreement' }, agreement('ACTIVE'), true, ended],
  ['an agreement was rejected in the payment app', { kind: 'agreement' }, agreement('REJECTED'), true, {}],
  ['an agreement gives way to the next', { kind: 'agreement' }, agreement('STOPPED'), false, stillOpen],
  ['a bill is as it was', { kind: 'invoice' }, bill(300), false, stillOpen],
  [
    'the payment of a bill is on its way',
    { kind: 'invoice' },
    {
      ...bill(300, { status: 'PARTIALLY_PAID', kid: '1', userIsPayer: true }),
      'GET /payment-connect/v1/transactions/kids/1': [{ status: 'IN_PROGRESS' }],
    },
    false,
    { kept: [{ progress: 'pending' }] },
  ],
  ['a bill shows the payment', { kind: 'invoice' }, bill(0), true, ended],
  [
    'a bill shows the payment, though the list of its payments can’t be read',
    { kind: 'invoice' },
    bill(0, { kid: '1', userIsPayer: true }),
    true,
    ended,
  ],
])('on any page the app finds out that %s', async (_, facts, answers, isDecided, { kept = [], snack }) => {
  const { client, locator, preferences, requests, show } = makeTestApp(answers);
  preferences.set('payments', [{ ...payment, startedAt: Date.now(), ...facts }]);
  const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  const outdated = [['/invoices/v1/'], ['/mobile-usage/v2/']];
  for (const key of outdated) client.setQueryData(key, {});
  show(FrontPage);
  await waitFor(() => expect(requests).not.toHaveLength(0));
  await waitFor(() => expect(preferences.get('payments')).toMatchObject(kept));
  expect(outdated.some((key) => client.getQueryState(key)?.isInvalidated)).toBe(isDecided);
  const [shown] = locator.getSnackService().snacks$.get();
  expect(shown?.message[0]).toBe(snack);
  // Otherwise the page with the result reports the sale.
  const reported = snack === 'Payment complete' ? ['purchase', 'rdk_order'] : [];
  expect(trackEvent.mock.calls.map(([name]) => name)).toEqual(reported);
});

test('what a newer version of the app has started in another tab stays remembered', async () => {
  const { preferences, show } = makeTestApp(order('COMPLETE_CANCELLED'));
  const unknown = { ...payment, kind: 'gift card', startedAt: Date.now() };
  preferences.set('payments', [unknown, { ...payment, startedAt: Date.now() }]);
  show(FrontPage);
  await waitFor(() => expect(preferences.get('payments')).toEqual([unknown]));
});

test('an order that is never paid is forgotten after an hour, also while the app stays open', async () => {
  jest.useFakeTimers();
  const { preferences, show } = makeTestApp(order('STARTED'));
  preferences.set('payments', [{ ...payment, startedAt: Date.now() }]);
  show(FrontPage);
  for (const kept of [1, 0]) {
    for (let passed = 0; passed < 70; passed += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(preferences.get('payments')).toHaveLength(kept);
    jest.setSystemTime(Date.now() + millisecondsInHour);
    await act(async () => [true, false].forEach(simulatedAppState.setInBackground));
  }
});

test('who comes back from paying learns the result, though a question from before has no answer yet', async () => {
  const { answers, preferences, requests, show } = makeTestApp({
    'GET /payment-vipps/v2/orders/7': neverAnswer,
  });
  preferences.set('payments', [{ ...payment, startedAt: Date.now() }]);
  show(FrontPage);
  await waitFor(() => expect(requests).toHaveLength(1));
  act(() => simulatedAppState.setInBackground(true));
  Object.assign(answers, order('COMPLETE_SUCCESS'));
  act(() => simulatedAppState.setInBackground(false));
  await waitFor(() => expect(preferences.get('payments')).toMatchObject(ended.kept));
});

test('who comes back to the app more than an hour after a payment is still told of it', async () => {
  jest.useFakeTimers();
  const { answers, locator, preferences, show } = makeTestApp(order('STARTED'));
  preferences.set('payments', [{ ...payment, startedAt: Date.now(), isShown: true }]);
  show(FrontPage);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  act(() => simulatedAppState.setInBackground(true));
  Object.assign(answers, order('COMPLETE_SUCCESS'));
  jest.setSystemTime(Date.now() + 2 * millisecondsInHour);
  act(() => simulatedAppState.setInBackground(false));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(locator.getSnackService().snacks$.get()).toMatchObject([
    { message: ['Payment complete', '300,00 kr'] },
  ]);
  expect(preferences.get('payments')).toEqual([]);
});
