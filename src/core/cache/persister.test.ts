import {
  onlineManager,
  QueryClient,
  QueryClientProvider,
  type QueryKey,
  useQuery,
} from '@tanstack/react-query';
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';
import { act, renderHook } from '@testing-library/react';
import { millisecondsInHour } from 'date-fns/constants';
import { createElement } from 'react';
import {
  getGetAgreementsQueryKey,
  getGetAgreementsQueryOptions,
  getGetInvoiceAsWebviewQueryOptions,
  getGetQRCodeForActivationQueryOptions,
  getGetUnbilledEventsQueryOptions,
  getSetVoiceMailPinCodeMutationOptions,
} from '@/api-client';
import { wait } from '@/core/wait';
import { keyValueStore } from '@/platform/keyValueStore';
import { dehydrateOptions, makePersister } from './persister';
import { queryClient } from './queryClient';
import { useResetAfterCrash } from './useResetAfterCrash';

let owner = 'kari';
const persister = makePersister(() => owner);
const save = () => persistQueryClientSave({ queryClient, persister, dehydrateOptions, buster: 'stale' });
const restored = new Set<QueryClient>();
const restore = async () => {
  const client = new QueryClient();
  restored.add(client);
  await persistQueryClientRestore({ queryClient: client, persister, buster: owner });
  return client;
};

beforeEach(() => {
  owner = 'kari';
  queryClient.clear();
});
afterEach(() => {
  onlineManager.setOnline(true);
  // Their timers would keep the test run alive.
  for (const client of [queryClient, ...restored]) client.clear();
});

test('answers come back with their dates, keys with their texts', async () => {
  const key = ['/usage/v1/', { from: '2024-01-01' }];
  queryClient.setQueryData(key, { name: 'Kampanje 2024-01-01', until: new Date('2024-02-01T10:00:00Z') });
  await save();
  const [query] = (await restore()).getQueryCache().getAll();
  expect(query?.queryKey).toEqual(key);
  expect(query?.state.data).toEqual({ name: 'Kampanje 2024-01-01', until: new Date('2024-02-01T10:00:00Z') });
});

test('a cache belongs to whoever was logged in when it was saved', async () => {
  queryClient.setQueryData(['/agreements/v1/'], 'hers');
  owner = 'ola';
  await save();
  expect((await restore()).getQueryData(['/agreements/v1/'])).toBe('hers');
  await save();
  owner = 'kari';
  expect((await restore()).getQueryData(['/agreements/v1/'])).toBeUndefined();
});

test.each([null, '', '{', '{}'])('a saved text of %j restores nothing', async (text) => {
  if (text === null) await keyValueStore.removeItem('queryCache');
  else await keyValueStore.setItem('queryCache', text);
  expect((await restore()).getQueryCache().getAll()).toEqual([]);
});

test('an answer that can’t be read again stays saved for a day, unless the service refuses it', async () => {
  const lost = { apiErrorInfo: { noAnswer: 'lost' } };
  const readInVain = async (path: string, error: object, hoursAgo: number) => {
    queryClient.setQueryData([path], 'read before', {
      updatedAt: Date.now() - hoursAgo * millisecondsInHour,
    });
    const queryFn = () => Promise.reject(error);
    const again = queryClient.fetchQuery({ queryKey: [path], queryFn, retry: false, staleTime: 0 });
    await expect(again).rejects.toBe(error);
  };
  await readInVain('/agreements/v1/', lost, 23);
  await readInVain('/customers/v1/', lost, 25);
  await readInVain('/handsets/v1/', { httpStatus: '404' }, 0);
  await save();
  const saved = (await restore()).getQueryCache().getAll();
  expect(saved.map(({ queryKey, state }) => [queryKey, state.status, state.error])).toEqual([
    [['/agreements/v1/'], 'success', null],
  ]);
});

test('an answer isn’t saved if a phone couldn’t read it back beside the earlier ones', async () => {
  const answer = (length: number) => ({ text: 'x'.repeat(length) });
  queryClient.setQueryData(['/mobile-subscription/v1/'], answer(1_000_000));
  queryClient.setQueryData(['/invoices/v1/transactions'], answer(1_000_000));
  queryClient.setQueryData(['/handsets/v1/'], answer(500_000));
  await save();
  const saved = (await restore()).getQueryCache().getAll();
  expect(saved.map(({ queryKey }) => queryKey)).toEqual([['/mobile-subscription/v1/'], ['/handsets/v1/']]);
});

test('what was read before a crash is not saved any more, also where something still shows it', async () => {
  const { unmount } = renderHook(() =>
    useQuery({ queryKey: ['/customers/v1/'], enabled: false }, queryClient),
  );
  act(() => void queryClient.setQueryData(['/customers/v1/'], {}));
  renderHook(useResetAfterCrash, {
    wrapper: ({ children }) => createElement(QueryClientProvider, { client: queryClient }, children),
  });
  await wait(2);
  queryClient.setQueryData(['/agreements/v1/'], 'read since');
  await save();
  const saved = (await restore()).getQueryCache().getAll();
  expect(saved.map(({ queryKey }) => queryKey)).toEqual([['/agreements/v1/']]);
  unmount();
});

test('private answers, changes and files never reach the store', async () => {
  const secret = { code: 'TOPSECRET' };
  const answer = <Options extends { queryKey: QueryKey }>(options: Options) =>
    queryClient.getQueryCache().build(queryClient, options).setData(secret);
  answer(getGetInvoiceAsWebviewQueryOptions('1', undefined, { query: { meta: { kept: true } } }));
  answer(getGetUnbilledEventsQueryOptions('tel:1'));
  answer(getGetQRCodeForActivationQueryOptions('tel:1'));
  answer(getGetAgreementsQueryOptions());
  queryClient.setQueryData(['/some/file'], new Blob(['TOPSECRET']));

  onlineManager.setOnline(false);
  const { mutationFn, ...options } = getSetVoiceMailPinCodeMutationOptions();
  void queryClient
    .getMutationCache()
    .build(queryClient, options)
    .execute(secret as never);
  await save();
  const saved = JSON.parse((await keyValueStore.getItem('queryCache')) ?? '');
  expect(saved.clientState.queries.map(({ queryKey }: { queryKey: unknown }) => queryKey)).toEqual([
    getGetAgreementsQueryKey(),
  ]);
  expect(saved.clientState.mutations).toEqual([]);
});
