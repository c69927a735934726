import { InMemoryPreferenceStore, NativePreferenceStore, PreferencesService } from './PreferencesService';

const backend = { id: 'x', name: 'X', apiHost: 'https://x.example', loginType: 'plain' };
const openIdConfig = Object.fromEntries(
  [
    'issuer',
    'jwks_uri',
    'authorization_endpoint',
    'token_endpoint',
    'userinfo_endpoint',
    'end_session_endpoint',
    'check_session_iframe',
    'revocation_endpoint',
    'introspection_endpoint',
    'device_authorization_endpoint',
    'self_service',
  ].map((name) => [name, 'https://id.example']),
);
const auth = {
  accessToken: 'a',
  expiryTime: 1,
  idToken: 'i',
  refreshToken: 'r',
  config: {
    pkceVerifier: 'v',
    backendConfig: backend,
    clientConfig: { clientId: 'c', loginRedirect: 'l', logoutRedirect: 'o', authConfigUrl: 'u' },
    openIdConfig,
  },
};

const load = async (stored: Record<string, unknown>) => {
  const texts = Object.fromEntries(
    Object.entries(stored).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
  const store = new InMemoryPreferenceStore(texts);
  return { store, service: await PreferencesService.create(store) };
};

describe('create', () => {
  test.each([
    ['darkMode', '"on"', 'on'],
    ['darkMode', '{', 'system'],
    ['language', '"fr"', 'system'],
    ['lastKnownSubscriptionCount', '"3"', 1],
    ['untrustedNetworkList', '["a", 1]', []],
    ['shoppingCartContent', [{ status: 'complete', msisdn: 1 }, { status: 'done' }], []],
    ['shoppingCartContent', [{ status: 'complete', msisdn: 1 }], [{ status: 'complete' }]],
    ['_extraBackends', [{ ...backend, apiHost: undefined }, backend], [backend]],
    [
      'onboardingValues',
      { lastChanged: '2024-05-01T10:00:00Z' },
      { lastChanged: new Date('2024-05-01T10:00:00Z') },
    ],
    ['auth', auth, { ...auth, config: { ...auth.config, stateValue: '' } }],
    ['auth', { ...auth, idToken: undefined }, undefined],
  ] as const)('reads %s %j', async (key, stored, value) => {
    const { service } = await load({ [key]: stored });
    expect(service.get(key)).toEqual(value);
  });

  test('removes what fits no key’s check or equals the default, and leaves foreign keys alone', async () => {
    const { store } = await load({ language: '"de"', darkMode: '{', isAbroad: 'true', foreign: '1' });
    expect(await store.getPreferences()).toEqual({ isAbroad: 'true', foreign: '1' });
  });
});

test('a value reaches memory, observers and store at once; a default leaves the store', async () => {
  const { store, service } = await load({});
  const seen: unknown[] = [];
  service.observe('darkMode').subscribe((value) => seen.push(value));
  service.set('darkMode', 'on');
  service.set('darkMode', 'on');
  expect(await store.getPreferences()).toEqual({ darkMode: '"on"' });
  service.set('darkMode', 'system');
  expect(await store.getPreferences()).toEqual({});
  expect(seen).toEqual(['on', 'system']);

  service.set('messagingDeviceToken', 'token');
  service.set('messagingDeviceToken', undefined);
  service.remove('messagingDeviceToken');
  expect(service.observe('messagingDeviceToken').get()).toBeUndefined();
  expect(await store.getPreferences()).toEqual({});
});

test('a full store on the device keeps no value from the running app', () => {
  const write = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const service = new PreferencesService(new NativePreferenceStore());
  service.set('darkMode', 'on');
  expect(service.observe('darkMode').get()).toBe('on');
  expect(warn).toHaveBeenCalledTimes(1);
  write.mockRestore();
  warn.mockRestore();
});

test('a service never writes into the record it was made from or into another service', () => {
  const [one, other] = [0, 1].map(() => new PreferencesService(new InMemoryPreferenceStore()));
  one?.modify('cardExpiryTimes', (times) => ({ ...times, card: 0 }));
  expect(other?.get('cardExpiryTimes')).toEqual({});
});

test('a cleared service writes no more; its successor keeps only the keys with "_"', async () => {
  const { store, service } = await load({ _devMode: true, auth, cardExpiryTimes: { a: 1 }, foreign: 1 });
  const next = await service.disableAndClear();
  service.set('isAbroad', true);
  expect(await store.getPreferences()).toEqual({ _devMode: 'true' });
  expect([next.get('_devMode'), next.get('auth'), next.get('isAbroad')]).toEqual([true, undefined, false]);
});

test.each([
  ['darkMode', 'on', 'on'],
  ['darkMode', 'blue', 'system'],
  ['_selectedBackend', 'atest', undefined],
  ['auth', JSON.stringify(auth), undefined],
  ['selectedSubscriptionMsisdn', '4790000001', '4790000001'],
  ['radirOduzQuizOnboardingShown', 'true', true],
  ['trustedNetworksList', '["Hjemme"]', ['Hjemme']],
  [
    'onboardingValues',
    '{"primaryMobileSubscription":"4790000001","lastChanged":"2024-05-01T10:00:00.000Z"}',
    { primaryMobileSubscription: '4790000001', lastChanged: new Date('2024-05-01T10:00:00Z') },
  ],
] as const)('merges the customer setting %s %s', (key, value, merged) => {
  const service = new PreferencesService(new InMemoryPreferenceStore());
  service.syncCustomerSettings([{ key }, { value }, { key, value }]);
  expect(service.get(key)).toEqual(merged);
});

test('a dismissal dropped before the merge leaves those of other phones', () => {
  const service = new PreferencesService(new InMemoryPreferenceStore());
  service.rememberUnsentChange('cardExpiryTimes', { old: 1 });
  service.syncCustomerSettings([{ key: 'cardExpiryTimes', value: '{"old":1,"other":2}' }]);
  expect(service.get('cardExpiryTimes')).toEqual({ other: 2 });
});

test('an old cart at the service is taken over once, and doesn’t replace the one in use', async () => {
  const old = [{ key: 'shoppingCartContent', value: '[{"status":"complete"}]' }];
  const cart = [{ status: 'complete', msisdn: '42130755' }];
  const inUse = await load({ shoppingCartContent: cart });
  inUse.service.syncCustomerSettings(old);
  expect(inUse.service.get('shoppingCartContent')).toEqual(cart);

  const { service, store } = await load({});
  service.syncCustomerSettings(old);
  expect(service.get('shoppingCartContent')).toEqual([{ status: 'complete' }]);
  service.set('shoppingCartContent', []);
  const nextStart = await PreferencesService.create(store);
  nextStart.syncCustomerSettings(old);
  expect(nextStart.get('shoppingCartContent')).toEqual([]);
});

test('keeps the cards that were dismissed on this device alone, and asks for its own permission', async () => {
  const { service } = await load({ cardExpiryTimes: { here: 0, both: 5, again: 9, forGood: 0 } });
  const value =
    '{"both":0,"again":5,"forGood":5,"elsewhere":0,"notificationPermissionsCardPersonalOverview":0}';
  service?.syncCustomerSettings([{ key: 'cardExpiryTimes', value }]);
  expect(service?.get('cardExpiryTimes')).toEqual({ here: 0, both: 0, again: 9, forGood: 0, elsewhere: 0 });
});
