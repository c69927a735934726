import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios, { type AxiosRequestConfig } from 'axios';
import type { ReactNode } from 'react';
import * as api from './index';
// @ts-expect-error a misspelt name does not compile
import { useGetAgreemnts } from './index';
import { customFormUrlEncodedFn } from './request/customFormUrlEncodedFn';
import { UnexpectedAnswer } from './scheme/requestFunction';
import { noteFailures, useReads } from './scheme/useRead';
import * as second from './second';
import * as secondSets from './second/value-sets';
import * as valueSets from './value-sets';

const phone = 'tel:4799999999';
let sent: AxiosRequestConfig[] = [];

beforeEach(() => {
  sent = [];
  jest.spyOn(axios, 'request').mockImplementation(async (config) => {
    sent.push(config);
    return { data: { answered: config.url } };
  });
});
afterEach(() => jest.restoreAllMocks());

const json = { 'Content-Type': 'application/json' };
const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
const pin = { 'X-Veltrum-Barring-Pin': '1234' };
const signal = new AbortController().signal;

test.each<[string, () => Promise<unknown>, AxiosRequestConfig]>([
  [
    'a read with query parameters and signal',
    () => api.getAgreements({ textLanguage: 'EN' }, null, signal),
    { url: '/agreements/v1/', method: 'GET', params: { textLanguage: 'EN' }, signal },
  ],
  [
    'a path value as one segment that keeps its colon',
    () => api.getSetting(phone, 'a/../b?c#d%2e'),
    { url: `/customer-settings/v1/${phone}/a%2F..%2Fb%3Fc%23d%252e`, method: 'GET' },
  ],
  [
    'a JSON body',
    () => api.createNuvelProduct({ id: 1 }),
    { url: '/agreements/v1/nuvelProduct', method: 'POST', headers: json, data: { id: 1 } },
  ],
  [
    'options that replace all headers',
    () => api.createNuvelProduct({ id: 1 }, undefined, { headers: pin }),
    { url: '/agreements/v1/nuvelProduct', method: 'POST', headers: pin, data: { id: 1 } },
  ],
  [
    'a form body',
    () => api.changeVisualVoiceMailStatus(phone, { clientType: 'IOS 18', status: 'ACTIVE' }),
    {
      url: `/voice-mail-configuration/v1/${phone}/vvm`,
      method: 'PUT',
      headers: form,
      data: 'status=ACTIVE&clientType=IOS%2018',
    },
  ],
  [
    'a file',
    () => api.download('7'),
    { url: '/message-center-user-proxy/v1/messages/7/download/blob', method: 'GET', responseType: 'blob' },
  ],
  [
    'a read whose body is never sent',
    () => api.sendEsimQrCodeEmailByOrderIdUsingGET('7', { to: 'me' }),
    {
      url: expect.stringContaining('/7'),
      method: 'GET',
      headers: { 'Content-Type': '*/*' },
    },
  ],
])('sends %s', async (_, call, expected) => {
  await expect(call()).resolves.toEqual({ answered: sent[0]?.url });
  expect(sent).toEqual([{ ...expected, timeout: 60_000 }]);
});

test.each<[string, () => Promise<unknown>, unknown[], unknown[]]>([
  ['a record', api.getLoggedInCustomer, [{}], [null, '', undefined, 'Down', []]],
  ['a list', api.getHandsets, [[], [{}]], [null, '', {}, [null]]],
  [
    'a record with the lists that screens go through',
    () => api.getMobileSubscription('tel:1'),
    [{ roles: [] }],
    [{}, { roles: null }],
  ],
  ['a list of such records', api.getMobileSubscriptions, [[], [{ roles: [] }]], [[{ roles: [] }, {}]]],
  ['a record or nothing', api.getCustomerByNameAndBirthdateAndPostalCode, [{}, ''], ['Down', []]],
  ['anything, to a read that doesn’t say what it reads,', api.trackableEvents, ['', [], [1], {}], []],
  ['anything, to a write,', () => api.createNuvelProduct({}), ['', [], {}], []],
])('takes %s as an answer and nothing else', async (_, call, right, wrong) => {
  const answer = (data: unknown) => jest.mocked(axios.request).mockResolvedValueOnce({ data });
  for (const data of right) {
    answer(data);
    expect(await call()).toEqual(data);
  }
  for (const data of wrong) {
    answer(data);
    await expect(call()).rejects.toBeInstanceOf(UnexpectedAnswer);
  }
});

test('null in an answer is as good as missing, and blanks are as good as no text; lists and files stay as they are', async () => {
  const nothing = null;
  // Also a surname.
  const name = 'NULL';
  jest.mocked(axios.request).mockResolvedValueOnce({
    data: { nothing, list: [{ nothing, zero: 0, no: false, text: ' ' }, nothing], inner: { nothing, name } },
  });
  const answer = await api.getLoggedInCustomer();
  expect(answer).toStrictEqual({ list: [{ zero: 0, no: false, text: '' }, nothing], inner: { name } });

  /** Like React Native's `Blob`, which is a plain JavaScript class. */
  class PhoneBlob {
    data = { size: 4, type: null };
    get size() {
      return this.data.size;
    }
  }
  for (const file of [new Blob(['null']), new PhoneBlob()]) {
    jest.mocked(axios.request).mockResolvedValueOnce({ data: file });
    expect(await api.getInvoiceAsPdf('1')).toBe(file);
  }
});

test('sends a multipart form without the optional fields that have no value', async () => {
  await second.changeVisualVoiceMailStatus(phone, { status: 'ACTIVE' });
  const body = sent[0]?.data;
  expect(body instanceof FormData && [...body.entries()]).toEqual([['status', 'ACTIVE']]);
  expect(sent[0]?.headers).toEqual({ 'Content-Type': 'multipart/form-data' });
});

test.each(['.', '..'])('refuses the path value "%s"', (value) => {
  expect(() => api.getSetting(phone, value)).toThrow('not a path value');
  expect(sent).toEqual([]);
});

test.each<[string, object | null | undefined, string]>([
  ['nothing', undefined, ''],
  ['an empty record', {}, ''],
  [
    'names in descending order',
    { language: 'NO', enabled: true, name: 'a b' },
    'name=a%20b&language=NO&enabled=true',
  ],
  ['names as they are', { 'a b': 'æ' }, 'a b=%C3%A6'],
  ['members without value', { x: undefined, y: null }, 'y=null&x=undefined'],
])('encodes %s', (_, data, text) => expect(customFormUrlEncodedFn(data)).toBe(text));

test('fails a body that cannot be encoded before anything is sent', () => {
  expect(() => api.setVoiceMailPinCode(phone, { pinCode: '\ud800' })).toThrow(
    /^error encoding url-encoded body: ./,
  );
  expect(sent).toEqual([]);
});

test.each<[readonly unknown[], readonly unknown[]]>([
  [api.getGetAgreementsQueryKey(), ['/agreements/v1/']],
  [api.getGetAgreementsQueryKey({}), ['/agreements/v1/', {}]],
  [api.getGetSettingQueryKey('tel:+47 9', 'a/b'), ['/customer-settings/v1/tel:+47 9/a/b']],
  [api.getGetRoamingPriceListQueryKey(), ['/mobile-roaming-price/v1/']],
  [api.getSendEsimQrCodeEmailByOrderIdUsingGETQueryKey('7'), [expect.stringContaining('/7'), undefined]],
  [
    second.getGetAllProductsQueryKey(phone, { body: 1 }, { textLanguage: 'NO' }),
    [`/mobile-product/v2/${phone}/products`, { textLanguage: 'NO' }, { body: 1 }],
  ],
  [second.getGetAllPremiumContentQueryKey(), ['/tv-content/v1/premium']],
])('builds the stored query key %j', (key, expected) => expect(key).toEqual(expected));

test('reads wait for every path value unless the caller decides', () => {
  const { getGetSettingQueryOptions: options } = api;
  expect(options(phone, 'key').enabled).toBe(true);
  expect(options(phone, '').enabled).toBe(false);
  expect(options(phone, undefined, { query: { enabled: true } }).enabled).toBe(true);
  expect(options(phone, 'key', { query: { enabled: false } }).enabled).toBe(false);
  expect(api.getGetAgreementsQueryOptions()).not.toHaveProperty('enabled');
});

test('mutation options keep a key of the caller, else carry the operation name', () => {
  const onSuccess = jest.fn();
  expect(api.getApicallbackMutationOptions().mutationKey).toEqual(['apicallback']);
  expect(api.getCreateCreditNote1MutationOptions({ mutation: { onSuccess } })).toMatchObject({
    mutationKey: ['createCreditNote1'],
    onSuccess,
  });
  expect(api.getApicallbackMutationOptions({ mutation: { mutationKey: ['x'] } }).mutationKey).toEqual(['x']);
});

function makeClient() {
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  noteFailures(client.getQueryCache());
  return client;
}

function renderWithClient<Result>(hook: () => Result, client = makeClient()) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(hook, { wrapper });
}

test('a read hook hands back the data and the key in use', async () => {
  const select = () => 'selected';
  const { result } = renderWithClient(() =>
    api.useGetAgreements(undefined, { query: { select, queryKey: ['own'] } }),
  );
  await waitFor(() => expect(result.current.data).toBe('selected'));
  expect(result.current.queryKey).toEqual(['own']);
  expect(sent[0]).toMatchObject({ url: '/agreements/v1/', signal: expect.any(AbortSignal) });
});

test('a page that reads nothing of an answer is drawn again only for another answer', async () => {
  const draw = jest.fn(() => void api.useGetAgreements());
  const client = makeClient();
  renderWithClient(draw, client);
  await waitFor(() => expect(client.isFetching()).toBe(0));
  await act(async () => {});
  draw.mockClear();
  await act(() => client.refetchQueries());
  expect(draw).not.toHaveBeenCalled();
});

const onceOnly = { query: { retry: false } };
test.each([
  ['a failed read', () => api.useGetAgreements(undefined, onceOnly)],
  ['one of several', () => useReads([api.getGetAgreementsQueryOptions(undefined, onceOnly)])[0]],
])('%s keeps its failure while it is repeated, until the customer asks for another try', async (_, read) => {
  const missing = { httpStatus: '404' };
  jest
    .mocked(axios.request)
    .mockRejectedValueOnce(missing)
    .mockImplementation(
      ({ signal }) =>
        new Promise((_, reject) => signal?.addEventListener?.('abort', () => reject(new Error('Left')))),
    );
  const client = makeClient();
  const open = () =>
    renderWithClient(() => {
      const { error, refetch } = read() ?? {};
      return { error, refetch };
    }, client);
  const { result, unmount } = open();
  await waitFor(() => expect(result.current.error).toBe(missing));
  unmount();
  open().unmount();
  await act(async () => {});
  const { result: repeated } = open();
  expect(repeated.current.error).toBe(missing);
  await act(async () => void repeated.current.refetch?.());
  expect(repeated.current.error).toBeNull();
});

test('who tries again without a network reads at once that it failed', async () => {
  const missing = { httpStatus: '503' };
  jest.mocked(axios.request).mockRejectedValue(missing);
  const query = {
    retry: () => !onlineManager.isOnline(),
    retryDelay: 0,
    networkMode: 'offlineFirst',
  } as const;
  const { result } = renderWithClient(() => api.useGetAgreements(undefined, { query }));
  await waitFor(() => expect(result.current.error).toBe(missing));
  onlineManager.setOnline(false);
  await act(async () => void result.current.refetch());
  await waitFor(() => expect(result.current.fetchStatus).toBe('paused'));
  expect(result.current.error).toBe(missing);
  await act(async () => onlineManager.setOnline(true));
});

test.each([{}, null, '<html>'])('a read of a list fails when %j comes in its place', async (data) => {
  jest.mocked(axios.request).mockResolvedValue({ data });
  await expect(api.getHandsets()).rejects.toThrow('getHandsets should have answered with a list');
});

test('a write hook sends its variables and can not be aborted', async () => {
  const { result } = renderWithClient(() =>
    api.useAddProductToIdSecurityAgreement({ request: { headers: pin } }),
  );
  await result.current.mutateAsync({ productId: 5, params: { textLanguage: 'NO' } });
  expect(sent).toEqual([
    {
      url: '/agreements/v1/idSecurity/products/5',
      method: 'POST',
      timeout: 60_000,
      params: { textLanguage: 'NO' },
      headers: pin,
      signal: undefined,
    },
  ]);
});

test('an operation tells what it sends', () => {
  expect(api.addProductToIdSecurityAgreement.facts).toEqual({
    name: 'addProductToIdSecurityAgreement',
    method: 'POST',
    path: '/agreements/v1/idSecurity/products/{productId}',
    pathNames: ['productId'],
    hasQuery: true,
    isPrivate: false,
    lists: [],
    kind: undefined,
  });
  expect(second.startPayment.facts.hasQuery).toBe(true);
});

/** The files of operations that an index file exports, directly or through others. */
function listTables(file: string): string[] {
  const links = [...readFileSync(file, 'utf8').matchAll(/^export \* from '(.+)';$/gm)];
  return links.length
    ? links.flatMap(([, path = '']) => listTables(join(dirname(file), `${path}.ts`)))
    : [file];
}

test('both generations are complete, each under its own names', () => {
  const mainTables = listTables(join(__dirname, 'index.ts'));
  const secondTables = listTables(join(__dirname, 'second/index.ts'));
  const services = join(__dirname, 'services');
  const files = readdirSync(services, { recursive: true, encoding: 'utf8' });
  const tables = files.filter(
    // Without `shared-operations.ts`, which only exports the tables of other files.
    (file) => /\/.*perations\.ts$/.test(file),
  );
  expect([...new Set([...mainTables, ...secondTables])].sort()).toEqual(
    tables.map((file) => join(services, file)).sort(),
  );

  // Of two exports with one name, `export *` would silently give neither.
  const namesIn = (file: string) =>
    [...readFileSync(file, 'utf8').matchAll(/^export const \{([^}]+)\}/gm)].flatMap(
      ([, names = '']) => names.match(/\w+/g) ?? [],
    );
  expect(mainTables.flatMap(namesIn).sort()).toEqual(Object.keys(api).sort());
  expect(secondTables.flatMap(namesIn).sort()).toEqual(Object.keys(second).sort());
  expect(useGetAgreemnts).toBeUndefined();
  expect(second.getThirdPartyStatus.facts.path).not.toBe(api.getThirdPartyStatus.facts.path);
  expect(second.getAgreements).toBe(api.getAgreements);
});

test('value sets hold the exact values', () => {
  expect(valueSets.UpdateAccountDueDayDueDay).toEqual({ NUMBER_15: 15, NUMBER_20: 20, NUMBER_25: 25 });
  expect(valueSets.DeleteContactDetailsForCustomerAddressTypeId.NUMBER_2).toBe('2');
  expect(valueSets.DurationDtoUnit['DurationUnitTypeDAYS(id=5)']).toBe('DurationUnitType.DAYS(id=5)');
  expect(Object.values(secondSets.LatestLocale)).toEqual(['no-NB', 'en-GB']);
});
