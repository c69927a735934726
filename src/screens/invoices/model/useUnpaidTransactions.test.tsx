import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import type { ReactNode } from 'react';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeFixedInvoice, makeMobileInvoice } from '../../../../local/operator/people/build/invoice';
import { useTransactionById } from '../details/useTransactionById';
import { useAllMergedTransactions } from './useAllMergedTransactions';
import { useSubscriptionsWithInvoiceControl } from './useSubscriptionsWithInvoiceControl';
import { useUnpaidTransactions } from './useUnpaidTransactions';

const dueDate = new Date(2024, 4, 1);
const mobile = '/invoices/v1/transactions';
const fixed = '/fixed-invoice/v1/transactions';
const subscriptions = '/mobile-subscription/v1/';

let answers: Record<string, unknown>;
let sent: string[];
let client: QueryClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: 60_000 } } });
  sent = [];
  answers = {
    [mobile]: {
      invoices: [makeMobileInvoice('1', { amount: 1, dueDate })],
      creditMemos: [],
      vippsReceipts: [],
    },
    [fixed]: [makeFixedInvoice(2, { amount: 1, dueDate })],
  };
  jest.spyOn(axios, 'request').mockImplementation(async (config) => {
    sent.push(axios.getUri(config));
    const data = answers[config.url ?? ''];
    if (!data) throw new Error(`${config.url} is down`);
    return { data };
  });
});
afterEach(() => jest.restoreAllMocks());

const stateOf = ({ answers }: ReturnType<typeof useUnpaidTransactions>) => checkNone(answers).state;

test('a disabled hook sends no requests, but returns what is cached', async () => {
  const off = renderHook(() => useUnpaidTransactions(true), { wrapper });
  expect([off.result.current.data, stateOf(off.result.current)]).toEqual([[], 'reading']);
  expect(sent).toEqual([]);

  const all = renderHook(() => useAllMergedTransactions(), { wrapper });
  const one = renderHook(() => useTransactionById('1'), { wrapper });
  await waitFor(() => expect(stateOf(off.result.current)).toBe('current'));
  expect(off.result.current.data.map(({ invoiceId }) => invoiceId)).toEqual(['1', '2']);
  expect(one.result.current.data?.internalType).toBe('invoice');
  expect(sent).toEqual([mobile, `${fixed}?transactionTypes=INVOICE&transactionTypes=CREDIT_NOTE`]);

  const { data } = all.result.current;
  all.rerender();
  expect(all.result.current.data).toBe(data);
});

test.each([
  ['one service is down', fixed, undefined],
  ['a list is missing in an answer', mobile, { invoices: [], creditMemos: [] }],
])('returns an error instead of half the bills when %s, until a retry succeeds', async (_, path, answer) => {
  const good = answers[path];
  answers[path] = answer;
  const { result } = renderHook(() => useUnpaidTransactions(), { wrapper });
  await waitFor(() => expect(stateOf(result.current)).toBe('unread'));
  expect(result.current.data).toEqual([]);

  answers[path] = good;
  result.current.refetch();
  await waitFor(() => expect(stateOf(result.current)).toBe('current'));
  expect(result.current.data).toHaveLength(2);

  delete answers[path];
  result.current.refetch();
  await waitFor(() => expect(stateOf(result.current)).toBe('unread'));
  expect(result.current.data).toHaveLength(2);
});

test('only version 2 of invoice control counts', async () => {
  answers[subscriptions] = [
    { msisdn: '1', invoiceControlVersion: 1, roles: [] },
    { msisdn: '2', invoiceControlVersion: 2, roles: [] },
    { msisdn: '3', roles: [] },
  ];
  const { result } = renderHook(() => useSubscriptionsWithInvoiceControl(), { wrapper });
  expect([result.current.subscriptions, result.current.answer.isPending]).toEqual([[], true]);
  await waitFor(() => expect(result.current.answer.isPending).toBe(false));
  expect(result.current.subscriptions.map(({ msisdn }) => msisdn)).toEqual(['2']);
});
