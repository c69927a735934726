import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import axios, { type AxiosRequestConfig } from 'axios';
import type { ReactNode } from 'react';
import { clearAfterLogin } from '@/core/atLoginEnd';
import { disableQueryRetries$, queryClient } from '@/core/cache/queryClient';
import { ServiceLocatorContext } from '@/core/locator/ServiceLocatorContext';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { recorder } from '@/platform/recorder';
import { toSettingText } from './customerSettings';
import { mirrorSetting } from './mirrorSetting';
import { InMemoryPreferenceStore, PreferencesService } from './PreferencesService';
import type { AuthRecord } from './schema';
import { useInitializeCustomerSettings } from './useInitializeCustomerSettings';
import { useOnboardingValuesPreference, useStorePrimaryNumber } from './useOnboardingValuesPreference';
import { usePreference } from './usePreference';

const settingsPath = '/customer-settings/v1/customer';
const auth = {} as AuthRecord;
let answers: Record<string, unknown>;
let writes: string[];
let locator: TestServiceLocator;

beforeAll(() => disableQueryRetries$.set(true));
beforeEach(() => {
  queryClient.clear();
  recorder.clear();
  writes = [];
  answers = { [settingsPath]: [] };
  locator = new TestServiceLocator();
  locator.getPreferencesService().set('auth', auth);
  jest.spyOn(axios, 'request').mockImplementation(async ({ method, url = '', data }: AxiosRequestConfig) => {
    if (method !== 'GET') writes.push(`${method} ${url} ${data}`);
    const answer = answers[url];
    if (answer instanceof Error) throw answer;
    return { data: answer };
  });
});
afterEach(() => {
  cleanup();
  queryClient.clear();
});

const inApp = {
  wrapper: ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>
    </QueryClientProvider>
  ),
};

test('merges the settings once per login, and asks for none while switched off', async () => {
  const preferences = locator.getPreferencesService();
  answers[settingsPath] = [{ key: 'darkMode', value: 'on' }];
  const { result, rerender } = renderHook(({ on }) => useInitializeCustomerSettings(on), {
    ...inApp,
    initialProps: { on: false },
  });
  expect(result.current).toEqual({ isLoading: false, isInitialized: false });
  expect(axios.request).not.toHaveBeenCalled();

  rerender({ on: true });
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  expect(preferences.get('darkMode')).toBe('on');

  act(() => preferences.set('darkMode', 'off'));
  await act(() => queryClient.invalidateQueries());
  expect(preferences.get('darkMode')).toBe('off');
  act(() => preferences.remove('auth'));
  act(() => preferences.set('auth', auth));
  await waitFor(() => expect(preferences.get('darkMode')).toBe('on'));
});

test('settings saved by an earlier start wait for the answer of this one', async () => {
  const preferences = locator.getPreferencesService();
  preferences.set('darkMode', 'off');
  const change = jest.spyOn(preferences, 'set');
  queryClient.setQueryData([settingsPath], [{ key: 'darkMode', value: 'system' }], { updatedAt: 1 });
  answers[settingsPath] = [{ key: 'darkMode', value: 'on' }];
  const { result } = renderHook(() => useInitializeCustomerSettings(true), inApp);
  expect(result.current.isInitialized).toBe(false);
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  expect(preferences.get('darkMode')).toBe('on');
  expect(change).not.toHaveBeenCalledWith('darkMode', 'system');
});

test('a screen drawn anew does not undo a change', async () => {
  const preferences = locator.getPreferencesService();
  const initialize = () => renderHook(() => useInitializeCustomerSettings(true), inApp);
  const setLanguage = renderHook(() => usePreference('language', true), inApp).result.current[1];
  answers[settingsPath] = [{ key: 'language', value: 'en' }];
  const { result, unmount } = initialize();
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  act(() => setLanguage('nb'));
  unmount();
  expect(initialize().result.current.isInitialized).toBe(true);
  expect(preferences.get('language')).toBe('nb');
});

test('of two quick choices the last one arrives last, however slow the first', async () => {
  locator.getPreferencesService().syncCustomerSettings([]);
  const { result } = renderHook(() => usePreference('darkMode', true), inApp);
  let arrive = () => {};
  jest.mocked(axios.request).mockImplementation(async ({ method, data }) => {
    if (method === 'GET') return { data: [] };
    writes.push(String(data));
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    return {};
  });
  act(() => result.current[1]('on'));
  act(() => result.current[1]('off'));
  await waitFor(() => expect(writes).toEqual(['value=on']));
  await act(async () => arrive());
  await waitFor(() => expect(writes).toEqual(['value=on', 'value=off']));
  expect(locator.getPreferencesService().get('unsentSettings')).toHaveProperty('darkMode');
  await act(async () => arrive());
  await waitFor(() => expect(locator.getPreferencesService().get('unsentSettings')).toEqual({}));
});

test('a list keeps what another phone has added meanwhile, and loses what is removed again at once', async () => {
  const preferences = locator.getPreferencesService();
  preferences.syncCustomerSettings([]);
  let theirs = '["Hytta"]';
  jest.mocked(axios.request).mockImplementation(async ({ method, data }) => {
    if (method === 'GET') return { data: [{ key: 'trustedNetworksList', value: theirs }] };
    theirs = decodeURIComponent(String(data)).replace('value=', '');
    writes.push(theirs);
    // The change has arrived, and its answer is still on the way.
    if (writes.length === 1) act(() => result.current[1]((names) => names.filter((name) => name !== 'Kafé')));
    return {};
  });
  const { result } = renderHook(() => usePreference('trustedNetworksList', true), inApp);
  act(() => result.current[1](['Kafé']));
  await waitFor(() => expect(writes).toEqual(['["Kafé","Hytta"]', '["Hytta"]']));
  await waitFor(() => expect(preferences.get('unsentSettings')).toEqual({}));
  expect(result.current[0]).toEqual(['Hytta']);
});

test('a list keeps what was added just before, though the operator still gives its former list', async () => {
  const preferences = locator.getPreferencesService();
  preferences.syncCustomerSettings([]);
  answers[settingsPath] = [{ key: 'trustedNetworksList', value: '["Hytta"]' }];
  const { result } = renderHook(() => usePreference('trustedNetworksList', true), inApp);
  for (const name of ['Kafé', 'Hotell']) {
    act(() => result.current[1]((names) => [name, ...names]));
    await waitFor(() => expect(preferences.get('unsentSettings')).toEqual({}));
  }
  expect(result.current[0]).toEqual(['Hotell', 'Kafé', 'Hytta']);
  expect(decodeURIComponent(writes.at(-1) ?? '')).toContain('["Hotell","Kafé","Hytta"]');
  // Another phone has added one meanwhile.
  answers[settingsPath] = [{ key: 'trustedNetworksList', value: '["Båten","Hotell","Kafé","Hytta"]' }];
  act(() => result.current[1]((names) => names.filter((name) => name !== 'Kafé')));
  await waitFor(() => expect(preferences.get('unsentSettings')).toEqual({}));
  expect([...result.current[0]].sort()).toEqual(['Båten', 'Hotell', 'Hytta']);
});

test('a list that is still being read at the log-out stays out of the next customer’s settings', async () => {
  const preferences = locator.getPreferencesService();
  preferences.set('trustedNetworksList', ['Kafé']);
  jest.mocked(axios.request).mockImplementation(async ({ method }) => {
    if (method !== 'GET') writes.push('sent');
    clearAfterLogin();
    return { data: [] };
  });
  await mirrorSetting(preferences, 'trustedNetworksList');
  expect(writes).toEqual([]);
});

test('a list that somebody else has read is not merged while merging is switched off', async () => {
  queryClient.setQueryData([settingsPath], [{ key: 'darkMode', value: 'on' }]);
  const { result } = renderHook(() => useInitializeCustomerSettings(false), inApp);
  expect(result.current.isInitialized).toBe(false);
  expect(locator.getPreferencesService().get('darkMode')).toBe('system');
});

test.each([
  ['darkMode', 'on', 'off', 'off'],
  ['language', 'nb', 'en', 'en'],
  ['glenvoOnboardingShown', 'false', true, 'true'],
  ['radirOduzQuizOnboardingShown', 'false', true, 'true'],
  ['dismissedNewNuvelVpnFeature', undefined, true, 'true'],
  ['cardExpiryTimes', '{"a":0,"b":5}', (times: object) => ({ ...times, b: 0 }), '{"b":0,"a":0}'],
  [
    'onboardingValues',
    '{"primaryMobileSubscription":"1","primaryFixedAddress":"7"}',
    (values?: object) => ({ ...values, primaryMobileSubscription: '2' }),
    '{"primaryMobileSubscription":"2","primaryFixedAddress":"7"}',
  ],
  ['trustedNetworksList', '["Hytta"]', (names: string[]) => ['Kafé', ...names], '["Kafé","Hytta"]'],
  ['untrustedNetworkList', '["Hytta","Hotell"]', ['Kafé'], '["Kafé","Hytta","Hotell"]'],
] as const)(
  '%s, changed before the operator’s settings have come or refused by it, is added to them after a restart',
  async (key, theirs, change, sent) => {
    answers[settingsPath] = new Error('down');
    answers[`${settingsPath}/${key}`] = new Error('refused');
    const { result } = renderHook(
      () => [useInitializeCustomerSettings(true), usePreference(key, true)] as const,
      inApp,
    );
    act(() => result.current[1][1](change as never));
    expect(writes).toEqual([]);
    act(() => void locator.getPreferencesService().syncCustomerSettings([]));
    await act(() => mirrorSetting(locator.getPreferencesService(), key));
    writes = [];
    delete answers[`${settingsPath}/${key}`];
    const store = new InMemoryPreferenceStore();
    const preferences = await PreferencesService.create(store);
    for (const changed of ['auth', 'unsentSettings', key] as const)
      preferences.set(changed, locator.getPreferencesService().get(changed));
    cleanup();

    locator.getPreferencesService = () => preferences;
    queryClient.clear();
    answers[settingsPath] = theirs ? [{ key, value: theirs }] : [];
    renderHook(() => useInitializeCustomerSettings(true), inApp);
    await waitFor(() => expect(writes).toHaveLength(1));
    expect(decodeURIComponent(writes[0] ?? '')).toBe(`PUT ${settingsPath}/${key} value=${sent}`);
    expect(toSettingText(preferences.get(key))).toBe(sent);
  },
);

test('a mirrored preference is sent; a failure is reported by its key and keeps the local value', async () => {
  locator.getPreferencesService().syncCustomerSettings([]);
  const { result } = renderHook(() => usePreference('onboardingValues', true), inApp);
  answers[`${settingsPath}/onboardingValues`] = new Error('down');
  act(() => result.current[1]({ primaryMobileSubscription: '4790000001' }));
  await waitFor(() => expect(recorder.get('crashReporter')).toHaveLength(1));
  expect(writes).toHaveLength(1);
  expect(decodeURIComponent(writes[0] ?? '')).toBe(
    `PUT ${settingsPath}/onboardingValues value={"primaryMobileSubscription":"4790000001"}`,
  );
  expect(JSON.stringify(recorder.get('crashReporter'))).not.toContain('4790000001');
  expect(result.current[0]).toEqual({ primaryMobileSubscription: '4790000001' });
});

const voice = (msisdn: string, role = 'USER') => ({ msisdn, subscriptionType: 'VOICE', roles: [role] });
test.each([
  ['a missing number', undefined, [voice('1', 'OWNER'), voice('2')], '2'],
  ['a number no longer theirs', '9', [voice('2')], '2'],
  ['a number still theirs', '3', [voice('2'), voice('3', 'OWNER')], '3'],
  ['one without its country code', '42000003', [voice('2'), voice('4742000003')], '42000003'],
  ['a customer without a number of their own', '9', [voice('1', 'OWNER')], '9'],
])('%s as primary number', async (_, stored, subscriptions, primary) => {
  const preferences = locator.getPreferencesService();
  preferences.set('onboardingValues', { primaryMobileSubscription: stored, primaryFixedAddress: '77' });
  answers['/mobile-subscription/v1/'] = subscriptions;
  const { result } = renderHook(() => useOnboardingValuesPreference(), inApp);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await waitFor(() => expect(result.current[0]?.primaryMobileSubscription).toBe(primary));
  expect(result.current[0]?.primaryFixedAddress).toBe('77');
  expect(preferences.get('onboardingValues')?.primaryMobileSubscription).toBe(stored);

  renderHook(() => useStorePrimaryNumber(false), inApp);
  expect(preferences.get('onboardingValues')).toMatchObject({
    primaryMobileSubscription: primary,
    primaryFixedAddress: '77',
  });
});

test('before a login, the primary number is not asked for', () => {
  locator.getPreferencesService().remove('auth');
  renderHook(() => useStorePrimaryNumber(true), inApp);
  expect(queryClient.isFetching()).toBe(0);
});

test('a choice that comes late is not replaced by the first number', async () => {
  const preferences = locator.getPreferencesService();
  answers['/mobile-subscription/v1/'] = [voice('1'), voice('2')];
  renderHook(() => useStorePrimaryNumber(true), inApp);
  await waitFor(() => expect(queryClient.getQueryCache().getAll()[0]?.state.status).toBe('success'));
  expect(preferences.get('onboardingValues')).toBeUndefined();
  const value = '{"primaryMobileSubscription":"2"}';
  act(() => void preferences.syncCustomerSettings([{ key: 'onboardingValues', value }]));
  expect(preferences.get('onboardingValues')).toEqual({ primaryMobileSubscription: '2' });
});

test.each([
  ['lists it', [voice('1'), voice('2')]],
  ['fails', Object.assign(new Error(), { httpStatus: '404' })],
])(
  'a primary number that is missing in the saved subscriptions is kept when the service %s',
  async (_, answer) => {
    const preferences = locator.getPreferencesService();
    const value = '{"primaryMobileSubscription":"2"}';
    preferences.syncCustomerSettings([{ key: 'onboardingValues', value }]);
    queryClient.setQueryData(['/mobile-subscription/v1/'], [voice('1')], { updatedAt: 1 });
    answers['/mobile-subscription/v1/'] = answer;
    renderHook(() => useStorePrimaryNumber(true), inApp);
    expect(queryClient.isFetching()).toBe(1);
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(preferences.get('onboardingValues')).toEqual({ primaryMobileSubscription: '2' });
  },
);
