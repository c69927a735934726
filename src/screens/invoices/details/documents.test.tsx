import { act, screen, waitFor } from '@testing-library/react';
import { getGetAllTransactionsForACustomerQueryKey } from '@/api-client';
import { wait } from '@/core/wait';
import { share } from '@/platform/share';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import {
  makeCreditMemo,
  makeFixedInvoice,
  makeMobileInvoice,
} from '../../../../local/operator/people/build/invoice';
import { CreditMemoDetailsScreen } from './CreditMemoDetailsScreen';
import { FTVInvoiceDetailsScreen } from './FTVInvoiceDetailsScreen';
import { MobileInvoiceDetailsScreen } from './MobileInvoiceDetailsScreen';
import { PostponeFTVInvoiceScreen } from './PostponeFTVInvoiceScreen';
import { PostponeMobileInvoiceScreen } from './PostponeMobileInvoiceScreen';

const dueDate = new Date(2030, 4, 9);
const mobilePath = 'GET /invoices/v1/transactions';
const notesPath = 'GET /fixed-invoice/v1/transactions';
const none = { invoices: [], creditMemos: [], vippsReceipts: [] };
const mobileMemo = { creditId: '42', memoType: 'mobileCreditMemo' } as const;
const fixedMemo = { creditId: '42', memoType: 'ftvCreditMemo' } as const;
type App = ReturnType<typeof makeTestApp>;

test.each<[string, Answers, (app: App) => unknown, string | RegExp]>([
  ['an invoice', {}, ({ show }) => show(MobileInvoiceDetailsScreen, { invoiceId: '42' }), 'Refused'],
  [
    'an unknown invoice',
    { [mobilePath]: none },
    ({ show }) => show(MobileInvoiceDetailsScreen, { invoiceId: '42' }),
    /not found/,
  ],
  ['an invoice for TV', {}, ({ show }) => show(FTVInvoiceDetailsScreen, { invoiceId: '42' }), 'Refused'],
  ['a memo', {}, ({ show }) => show(CreditMemoDetailsScreen, mobileMemo), /could not find/],
  [
    'an unknown memo',
    { [notesPath]: [] },
    ({ show }) => show(CreditMemoDetailsScreen, fixedMemo),
    /could not find/,
  ],
])(
  '%s that can’t be shown is an error, not a blank document, until it is looked for again',
  async (_, answers, open, message) => {
    const app = makeTestApp(answers);
    open(app);
    await screen.findByText(message);
    expect(screen.queryByText('Status')).toBeNull();
    for (const request of app.requests) app.answers[request as keyof Answers] = neverAnswer;
    await press('Try again');
    expect(screen.queryByText(message)).toBeNull();
  },
);

test.each([
  ['is read', neverAnswer],
  ['can’t be read', refuse(503)],
])(
  'while the list %s, an invoice that is newer than the last visit isn’t called missing',
  async (_, answer) => {
    const { client, show } = makeTestApp({ [mobilePath]: answer });
    client.setQueryData(getGetAllTransactionsForACustomerQueryKey(), none, { updatedAt: 1 });
    show(MobileInvoiceDetailsScreen, { invoiceId: '42' });
    await act(async () => {});
    expect(screen.queryByText(/not found/)).toBeNull();
  },
);

test.each([
  ['CLOSED', 'Settled'],
  ['CREDITED', 'Settled'],
  ['PARTIALLY_PAID', 'Partially settled'],
  ['OPEN', 'Unsettled'],
] as const)('a credit memo for TV that is %s reads "%s", its amounts without "kr"', async (status, text) => {
  const facts = {
    amount: 1234,
    dueDate,
    status,
    transactionType: 'CREDIT_NOTE',
    pdfAvailable: false,
  } as const;
  makeTestApp({ [notesPath]: [makeFixedInvoice(42, facts)] }).show(CreditMemoDetailsScreen, fixedMemo);
  await screen.findByText(text);
  expect(screen.getAllByText('1 234,00')).toHaveLength(2);
  expect(screen.queryByText('Download credit memo')).toBeNull();
});

test('a credit memo is saved under its number; a failure is shown and can be retried', async () => {
  const file = jest.spyOn(share, 'file').mockResolvedValue();
  const pdf = 'GET /invoices/v1/invoices/42/pdf';
  const { answers, show, requests } = makeTestApp({
    [mobilePath]: { ...none, creditMemos: [makeCreditMemo('0042', 50, dueDate)] },
    [pdf]: new Blob([]),
  });
  show(CreditMemoDetailsScreen, mobileMemo);
  await press('Download credit memo', 2);
  await screen.findByText('We could not download the credit memo');
  expect(requests.filter((request) => request === pdf)).toHaveLength(1);
  answers[pdf] = new Blob(['%PDF']);
  await press('Try again');
  await waitFor(() => expect(file).toHaveBeenCalledTimes(1));
  expect(file.mock.calls[0]?.[0]).toMatchObject({ name: '42.pdf', content: btoa('%PDF') });
  expect(isDisabled('Download credit memo')).toBe(true);
});

test('a document that comes late opens no share sheet over another page', async () => {
  const file = jest.spyOn(share, 'file').mockResolvedValue();
  jest.replaceProperty(share, 'hasSheet', true);
  let answer = (_pdf: Blob) => {};
  const { navigation, show } = makeTestApp({
    [mobilePath]: { ...none, creditMemos: [makeCreditMemo('42', 50, dueDate)] },
    'GET /invoices/v1/invoices/42/pdf': () =>
      new Promise<Blob>((resolve) => {
        answer = resolve;
      }),
  });
  show(CreditMemoDetailsScreen, mobileMemo);
  await press('Download credit memo');
  act(() => navigation.navigate('Shop'));
  answer(new Blob(['%PDF']));
  await wait(100);
  expect(file).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  await waitFor(() => expect(file).toHaveBeenCalledTimes(1));
});

test.each([
  ['a receipt', { vippsReceipts: [{ invoiceId: '42', invoiceDate: dueDate, amount: 99 }] }, 'Vipps receipt'],
  ['a credit memo', { creditMemos: [makeCreditMemo('42', 50, dueDate)] }, 'Open credit memo'],
])('%s that is opened as an invoice has nothing to pay, open or download', async (_, found, name) => {
  const { requests, show } = makeTestApp({ [mobilePath]: { ...none, ...found } });
  show(MobileInvoiceDetailsScreen, { invoiceId: '42' });
  await screen.findByText('May 2030');
  screen.getAllByText(name);
  expect(screen.queryByText('Pay invoice')).toBeNull();
  expect(screen.queryByRole('link')).toBeNull();
  expect(requests).toEqual([mobilePath]);
});

const postponed = { amount: 1, dueDate, newDueDate: new Date(2030, 4, 23) };
test.each<[string, Answers, (app: App) => unknown]>([
  [
    'mobile',
    { [mobilePath]: { ...none, invoices: [makeMobileInvoice('42', postponed)] } },
    ({ show }) => show(MobileInvoiceDetailsScreen, { invoiceId: '42' }),
  ],
  [
    'TV',
    { 'GET /fixed-invoice/v1/invoices/42': makeFixedInvoice(42, postponed) },
    ({ show }) => show(FTVInvoiceDetailsScreen, { invoiceId: '42' }),
  ],
])('a postponed invoice for %s names both due dates', async (_, answers, open) => {
  open(makeTestApp(answers));
  await screen.findByText('New due date');
  screen.getByText('May 9, 2030');
  screen.getByText('May 23, 2030');
});

test('an invoice for TV whose link names none isn’t asked for, nor offered to be', async () => {
  const { requests, show } = makeTestApp();
  show(FTVInvoiceDetailsScreen, { invoiceId: '../x' });
  await screen.findByText(/not found/);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(screen.queryByText('Status')).toBeNull();
  expect(requests).toEqual([]);
});

test.each([
  ['its payer', true],
  ['an employee', false],
])('an invoice for TV asks %s to pay it at the bank: %s', async (_, userIsPayer) => {
  const invoice = makeFixedInvoice(42, { amount: 1348, dueDate, deferrable: 'MAYBE', userIsPayer });
  const { show, visits } = makeTestApp({ 'GET /fixed-invoice/v1/invoices/42': invoice });
  show(FTVInvoiceDetailsScreen, { invoiceId: '42' });
  await screen.findByText('Unpaid');
  for (const text of ['Invoice must be paid using online banking', 'Download invoice'])
    expect([text, screen.queryByText(text) !== null]).toEqual([text, userIsPayer]);
  expect(screen.queryByText('New due date')).toBeNull();
  await press('Postpone payment');
  expect(visits).toEqual([['PostponeFTVInvoiceScreen', { invoiceId: '42' }]]);
});

const paymentsPath =
  `GET /payment-connect/v1/transactions/kids/${makeMobileInvoice('42', { amount: 1, dueDate }).kid}` as const;
const offer = { adminFee: 59, newDueDate: new Date(2030, 4, 23) };
test.each([
  [
    'mobile',
    {
      [mobilePath]: {
        ...none,
        invoices: [makeMobileInvoice('42', { amount: 399, dueDate, canBeDeferred: true })],
      },
      [paymentsPath]: [],
    },
    '/invoices/v1/invoices/42/deferral',
    ({ show }: App) => show(PostponeMobileInvoiceScreen, { invoiceId: '42' }),
    ({ show }: App) => show(MobileInvoiceDetailsScreen, { invoiceId: '42' }),
  ],
  [
    'TV',
    {
      'GET /fixed-invoice/v1/invoices/42': makeFixedInvoice(42, { amount: 1, dueDate, deferrable: 'MAYBE' }),
    },
    '/fixed-invoice/v1/invoices/42/deferral',
    ({ show }: App) => show(PostponeFTVInvoiceScreen, { invoiceId: '42' }),
    ({ show }: App) => show(FTVInvoiceDetailsScreen, { invoiceId: '42' }),
  ],
] as const)(
  'a payment for %s is postponed once, and only while the fee is known',
  async (_, answers, path, open, openDetails) => {
    const app = makeTestApp({ ...answers, [`POST ${path}`]: {} });
    const { unmount } = open(app);
    await screen.findByText('Try again');
    expect(isDisabled('Postpone')).toBe(true);
    app.answers[`GET ${path}/cost`] = offer;
    await press('Try again');
    await screen.findByText('59,- kr');
    app.answers[`GET ${path}/cost`] = neverAnswer;
    await comeBackAfter(90);
    expect(isDisabled('Postpone')).toBe(true);
    app.answers[`GET ${path}/cost`] = refuse(503);
    await act(() => app.client.refetchQueries());
    screen.getByText('59,- kr');
    expect(isDisabled('Postpone')).toBe(true);
    app.answers[`GET ${path}/cost`] = neverAnswer;
    await press('Try again');
    await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
    await act(() => app.client.cancelQueries());
    app.answers[`GET ${path}/cost`] = offer;
    await press('Try again');
    await screen.findByText('59,- kr');
    // An invoice can be postponed only once.
    app.answers[`POST ${path}`] = () => {
      app.answers[`GET ${path}/cost`] = refuse(409);
      return {};
    };
    await press('Postpone', 2);
    await waitFor(() =>
      expect(app.visits).toEqual([
        ['FeedbackScreen', expect.objectContaining({ description: 'New due date: May 23, 2030' })],
      ]),
    );
    expect(app.writes).toEqual([[`POST ${path}`]]);

    // Reads give the old invoice for some seconds.
    unmount();
    openDetails(app);
    await screen.findByText('New due date');
    expect(screen.queryByText('Postpone payment')).toBeNull();
  },
);
