import { act, screen, waitFor } from '@testing-library/react';
import { millisecondsInDay } from 'date-fns/constants';
import type { InvoicePayment } from '@/api-client/services/payment-connect/types';
import { getCurrentDate } from '@/core/dates';
import type { StartedPayment } from '@/core/preferences/schema';
import { wait } from '@/core/wait';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp, waysToLeave } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { makeMobileInvoice } from '../../../../local/operator/people/build/invoice';
import { MobileInvoiceDetailsScreen } from './MobileInvoiceDetailsScreen';
import { PostponeMobileInvoiceScreen } from './PostponeMobileInvoiceScreen';

const dueDate = new Date(2030, 4, 9);
const invoice = makeMobileInvoice('7', {
  amount: 1234.5,
  originalAmount: 2000,
  status: 'PARTIALLY_PAID',
  dueDate,
  canBeDeferred: true,
});
const ago = (minutes: number) => new Date(getCurrentDate().getTime() - minutes * 60_000);
const payment = (status: string, minutes = 1): InvoicePayment => ({ status, startTime: ago(minutes) });

const bills = 'GET /invoices/v1/transactions';
const payments = `GET /payment-connect/v1/transactions/kids/${invoice.kid}` as const;
const start = 'POST /payment-connect/v1/transactions';
const page = 'https://pay.example/1';
const answerWith = (facts = {}) => ({
  [bills]: { invoices: [{ ...invoice, ...facts }], creditMemos: [], vippsReceipts: [] },
  [payments]: [],
  [start]: { transactionId: 't', paymentPage: page },
});

test('a payment starts once, is cancelled, begins anew and is followed until the invoice is paid', async () => {
  const { answers, navigation, show, visits, writes } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  const returnWith = (paymentSuccess: boolean) =>
    act(async () => navigation.setParams({ paymentSuccess } as never));
  await press('Pay invoice', 2);
  await waitFor(() => expect(visits).toContainEqual([page]));
  const back = 'dozezizuvar://invoice/7/details?paymentSuccess=';
  expect(writes).toEqual([
    [
      start,
      {
        amount: 'NOK 1234.50',
        kid: invoice.kid,
        paymentDescription: 'Mobile subscription',
        cancelRedirect: `${back}false`,
        successRedirect: `${back}true`,
      },
    ],
  ]);
  await screen.findByText('Started');

  await returnWith(false);
  await screen.findByText('Payment canceled');
  await screen.findByText('Partly paid');
  answers[start] = refuse(503, { description: 'No payments today' });
  await press('Pay invoice');
  await screen.findByText('No payments today');
  expect(screen.queryByText('Payment canceled')).toBeNull();
  answers[start] = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
  await press('Pay invoice');
  await screen.findByText('Oops, something went wrong!');

  answers[payments] = [payment('IN_PROGRESS')];
  await returnWith(true);
  await screen.findByText('In progress...');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByText('Postpone payment')).toBeNull();
  Object.assign(answers, answerWith({ status: 'CLOSED', remainingAmount: 0 }));
  await screen.findByText('Paid');
  expect(writes).toHaveLength(3);
});

test.each([
  ...waysToLeave,
  // As a link does.
  ['left for another one', (navigation) => navigation.navigate('MobileInvoiceDetails', { invoiceId: '8' })],
] satisfies typeof waysToLeave)('a payment page doesn’t open once its invoice is %s', async (_, leave) => {
  let answer = () => {};
  const { navigation, preferences, show, visits, writes } = makeTestApp({
    ...answerWith(),
    [start]: () =>
      new Promise((resolve) => {
        answer = () => resolve({ transactionId: 't', paymentPage: page });
      }),
  });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(writes).toHaveLength(1));
  act(() => leave(navigation));
  answer();
  await wait(100);
  expect(visits).toHaveLength(1);
  expect(preferences.get('payments')).toEqual([]);
});

test('who can’t pay now learns that at once, and not when the bill has been read again', async () => {
  const refused = refuse(503, { description: 'No payments today' });
  const { answers, show } = makeTestApp({ ...answerWith(), [start]: refused });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Pay invoice');
  answers[bills] = neverAnswer;
  await press('Pay invoice');
  await screen.findByText('No payments today');
});

test('who is refused because less remains sees the new amount, and can pay that', async () => {
  const { answers, show, writes } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Pay invoice');
  Object.assign(answers, answerWith({ remainingAmount: 500 }), {
    [start]: refuse(409, { description: 'Less remains than this amount' }),
  });
  await press('Pay invoice');
  await screen.findByText('Less remains than this amount');
  await screen.findByText('500,- kr');
  await press('Pay invoice');
  await waitFor(() => expect(writes.at(-1)?.[1]).toMatchObject({ amount: 'NOK 500.00' }));
});

test('an invoice can’t be paid until it is known that nobody has paid it', async () => {
  const { answers, requests, show } = makeTestApp({ ...answerWith(), [payments]: neverAnswer });
  const first = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await waitFor(() => expect(requests).toContain(payments));
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByText('Postpone payment')).toBeNull();
  first.unmount();

  answers[payments] = refuse(503);
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Try again');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  answers[payments] = [payment('IN_PROGRESS', 300)];
  await press('Try again');
  await screen.findByText('In progress...');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('an invoice from an earlier visit can’t be paid until it is read again, as a bank may have paid it', async () => {
  const { answers, client, show } = makeTestApp({ ...answerWith(), [bills]: neverAnswer });
  client.setQueryData(['/invoices/v1/transactions'], answerWith()[bills], { updatedAt: 1 });
  const first = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  const path = payments.replace('GET ', '');
  await waitFor(() => expect(client.getQueryData([path])).toEqual([]));
  await screen.findByText('Partly paid');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  first.unmount();
  await act(() => client.cancelQueries());

  Object.assign(answers, { [bills]: refuse(503), [payments]: refuse(503) });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Try again');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  Object.assign(answers, answerWith());
  await press('Try again');
  await screen.findByText('Pay invoice');
});

test('who comes back to an invoice after some time sees that it has been paid elsewhere', async () => {
  const { answers, client, navigation, show } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Pay invoice');
  act(() => navigation.navigate('Inbox'));
  act(() => void client.setQueryData(['/invoices/v1/transactions'], answerWith()[bills], { updatedAt: 1 }));
  answers[payments] = [payment('IN_PROGRESS')];
  act(() => navigation.goBack());
  await screen.findByText('In progress...');
});

test('an invoice can be paid where the service answers with a plain 404 that it knows no payments', async () => {
  const { show } = makeTestApp({ ...answerWith(), [payments]: refuse(404, { httpStatus: undefined }) });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await waitFor(() => expect(isDisabled('Pay invoice')).toBe(false));
});

test('an invoice is paid once, too, where the service writes its amounts as texts', async () => {
  const amounts = { originalAmount: '1000.00', remainingAmount: '900.00' };
  const { preferences, show, writes } = makeTestApp(answerWith(amounts));
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(writes[0]?.[1]).toMatchObject({ amount: 'NOK 900.00' }));
  await screen.findByText('Started');
  // The follower has read it.
  await wait(100);
  expect(preferences.get('payments')).toMatchObject([{ amount: 900, progress: 'open' }]);
});

test('an employer’s invoice isn’t paid twice by who comes back without the link', async () => {
  const { answers, client, show, visits, writes } = makeTestApp(answerWith({ userIsPayer: false }));
  client.setQueryData(['/invoices/v1/transactions'], answers[bills]);
  answers[bills] = neverAnswer;
  const first = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Partly paid');
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByText('Postpone payment')).toBeNull();
  first.unmount();
  await act(() => client.cancelQueries());

  Object.assign(answers, answerWith({ userIsPayer: false }));
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(visits).toContainEqual([page]));
  await act(async () => {
    simulatedAppState.setInBackground(true);
    simulatedAppState.setInBackground(false);
  });
  await waitFor(() => expect(screen.queryByText('Pay invoice')).toBeNull());
  Object.assign(answers, answerWith({ userIsPayer: false, status: 'CLOSED', remainingAmount: 0 }));
  await screen.findByText('Paid');
  expect(writes).toHaveLength(1);

  // The service may give its old answer once more.
  Object.assign(answers, answerWith({ userIsPayer: false }));
  await act(() => client.refetchQueries());
  await waitFor(() => expect(screen.queryByText('Paid')).toBeNull());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(screen.queryByText('Pay invoice')).toBeNull();
});

test('an employer’s invoice isn’t paid twice by who has paid it while the app was closed', async () => {
  const { preferences, show, visits } = makeTestApp(answerWith({ userIsPayer: false }));
  const { unmount } = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(visits).toContainEqual([page]));
  unmount();

  const restarted = makeTestApp(answerWith({ userIsPayer: false }));
  restarted.locator.getPreferencesService = () => preferences;
  restarted.show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await waitFor(() => expect(restarted.requests.length).toBeGreaterThan(1));
  expect(screen.queryByText('Pay invoice')).toBeNull();
  Object.assign(restarted.answers, answerWith({ userIsPayer: false, status: 'CLOSED', remainingAmount: 0 }));
  await screen.findByText('Paid');
});

const FrontPage = () => null;
const ended: StartedPayment = {
  kind: 'invoice',
  id: '7',
  purchase: 'invoice 7',
  amount: 1234.5,
  progress: 'ended',
  startedAt: Date.now() - 2 * millisecondsInDay,
};

test('an invoice that was paid days ago isn’t called unpaid while its payments are read again', async () => {
  const { answers, preferences, show } = makeTestApp({ ...answerWith(), [payments]: neverAnswer });
  preferences.set('payments', [ended]);
  const first = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('In progress...');
  first.unmount();

  answers[payments] = [payment('IN_PROGRESS', 2 * 24 * 60)];
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('In progress...');
  Object.assign(answers, answerWith({ status: 'CLOSED', remainingAmount: 0 }));
  await screen.findByText('Paid');
});

test.each([
  ['has come to nothing', [], 'Partly paid'],
  ['was made', [payment('IN_PROGRESS')], 'In progress...'],
])('while they are read again, the last answer still tells that a payment %s', async (_, found, status) => {
  const { answers, preferences, requests, show } = makeTestApp(answerWith());
  const first = show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Pay invoice');
  first.unmount();

  // The app follows the payment also while another page is open.
  answers[payments] = found;
  requests.length = 0;
  preferences.set('payments', [{ ...ended, progress: 'open', startedAt: Date.now() }]);
  const other = show(FrontPage);
  await waitFor(() => expect(requests).toContain(payments));
  other.unmount();

  answers[payments] = neverAnswer;
  preferences.set('payments', [ended]);
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText(status);
});

test('a link back that says "paid" counts once', async () => {
  const { navigation, show } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7', paymentSuccess: true });
  await screen.findByText('In progress...');
  expect(navigation.getCurrentRoute()?.params).toEqual({ invoiceId: '7' });
});

test.each([
  ['their own', true, [], true],
  ['their own, partly paid', false, [payment('CLOSED', 120)], true],
  ['an employer’s', false, [], false],
])('a minute after paying %s invoice, it can be paid again: %s', async (_, isOffered, known, userIsPayer) => {
  jest.useFakeTimers();
  const { navigation, show } = makeTestApp({ ...answerWith({ userIsPayer }), [payments]: known });
  show(MobileInvoiceDetailsScreen, { invoiceId: '7', paymentSuccess: true });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(1000);
  screen.getByText('In progress...');
  for (let seconds = 0; seconds < 70; seconds += 5) await pass(5000);
  expect(screen.queryByText('Pay invoice') !== null).toBe(isOffered);
  // An earlier payment page that was left open is cancelled.
  await act(async () => navigation.setParams({ paymentSuccess: false } as never));
  expect(screen.queryByText('Pay invoice') !== null).toBe(isOffered);
});

test('an invoice isn’t paid again by who presses before the page knows of the first payment', async () => {
  const { answers, show, writes } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await screen.findByText('Pay invoice');
  answers[payments] = [payment('IN_PROGRESS')];
  await press('Pay invoice');
  await screen.findByText('In progress...');
  expect(writes).toEqual([]);
});

test('the rest of an invoice isn’t paid twice by who came back without the link, though the bill is days late', async () => {
  const { answers, client, show, visits } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(visits).toContainEqual([page]));
  answers[payments] = [payment('IN_PROGRESS')];
  await screen.findByText('In progress...');
  answers[payments] = [payment('CLOSED', 120)];
  await act(() => client.refetchQueries());
  screen.getByText('In progress...');
});

test('each return from the payment page of an employer’s invoice gets a minute of its own', async () => {
  jest.useFakeTimers();
  const { show, visits } = makeTestApp(answerWith({ userIsPayer: false }));
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(visits).toContainEqual([page]));
  const comeBackFor = async (seconds: number) => {
    await act(async () => {
      simulatedAppState.setInBackground(true);
      simulatedAppState.setInBackground(false);
    });
    for (let passed = 0; passed < seconds; passed += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
  };
  await comeBackFor(50);
  await comeBackFor(50);
  expect(screen.queryByText('Pay invoice')).toBeNull();
  await comeBackFor(130);
  screen.getByText('Pay invoice');
  // The payment page may still be open in the browser.
  await comeBackFor(5);
  expect(screen.queryByText('Pay invoice')).toBeNull();
});

test.each([
  ['their own', true, [3, 15]],
  // Its payments can't be read.
  ['an employer’s', false, [15, 0]],
])(
  'for half a minute after paying %s invoice, the app asks every two seconds',
  async (_, userIsPayer, counts) => {
    jest.useFakeTimers();
    const { answers, requests, show, visits } = makeTestApp(answerWith({ userIsPayer }));
    show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
    await press('Pay invoice');
    await waitFor(() => expect(visits).toContainEqual([page]));
    answers[payments] = [payment('IN_PROGRESS')];
    await act(() => jest.advanceTimersByTimeAsync(2500));
    requests.length = 0;
    for (let seconds = 0; seconds < 30; seconds += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
    expect([bills, payments].map((read) => requests.filter((each) => each === read).length)).toEqual(counts);
  },
);

test('who leaves the payment page open and pays a part at the bank soon sees what remains', async () => {
  jest.useFakeTimers();
  const { answers, show, visits } = makeTestApp(answerWith());
  show(MobileInvoiceDetailsScreen, { invoiceId: '7' });
  await press('Pay invoice');
  await waitFor(() => expect(visits).toContainEqual([page]));
  Object.assign(answers, answerWith({ remainingAmount: 500 }), { [payments]: [payment('STARTED')] });
  for (let seconds = 0; seconds < 15; seconds += 5) await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('500,- kr');
});

test('an invoice that is paid meanwhile isn’t postponed, as the fee would still be charged', async () => {
  const fee = 'GET /invoices/v1/invoices/7/deferral/cost';
  const { answers, client, requests, show } = makeTestApp({
    ...answerWith(),
    [fee]: { adminFee: 59, newDueDate: dueDate },
  });
  // On a slow line, one read after the other would take twice as long.
  answers[payments] = () => waitFor(() => expect(requests).toContain(fee)).then(() => []);
  show(PostponeMobileInvoiceScreen, { invoiceId: '7' });
  await waitFor(() => expect(isDisabled('Postpone')).toBe(false));
  answers[payments] = [payment('IN_PROGRESS')];
  await act(() => client.refetchQueries());
  await screen.findByText('In progress...');
  expect(isDisabled('Postpone')).toBe(true);
});
