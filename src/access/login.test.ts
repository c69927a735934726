/** @jest-environment node */
import { inspect } from 'node:util';
import axios from 'axios';
import { cacheOwner } from '@/app/cacheOwner';
import { ServiceLocatorImpl } from '@/app/ServiceLocatorImpl';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import { getErrorDescription, isRefused } from '@/core/errors';
import type { AuthorizationResult } from '@/core/locator/AuthService';
import { connectionType$ } from '@/core/networkState';
import { defaults } from '@/core/remote-config/defaults';
import { getString } from '@/core/texts/getString';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { getQueryParams } from '@/framework/navigation/urls';
import { keyValueStore } from '@/platform/keyValueStore';
import { recorder } from '@/platform/recorder';
import { remoteConfigService } from '@/platform/remoteConfig';
import { AuthContext } from './AuthContext';
import { AuthServiceImpl } from './AuthServiceImpl';
import { aal3, requiredACRValues$ } from './acrValues';
import { productionBackend } from './backends';
import { ejectApiInterceptors, type InterceptorIds, setApiInterceptors } from './interceptors';
import { logOut } from './logOut';
import { makeApiError } from './makeApiError';
import { generateScopesString, getNeedsScopeUpdate } from './scopes';
import { startProvider } from './testing/startProvider';
import { getUnfinishedLogin, runLogin } from './unfinishedLogin';

let provider: Awaited<ReturnType<typeof startProvider>>;
let locator: ServiceLocatorImpl;
let interceptors: InterceptorIds;
let next: jest.Mock;
const secrets = new Set<string>();
const logged: unknown[] = [];

const reports = () =>
  recorder
    .get('crashReporter')
    .flatMap(({ operation, values }) => (operation === 'captureException' ? [String(values[0])] : []));
const preferences = () => locator.getPreferencesService();
const authService = () => locator.getAuthService();
const storedAuth = () => {
  const auth = preferences().get('auth');
  if (!auth) throw new Error('nobody is logged in');
  return auth;
};
const expireIn = (seconds: number) =>
  preferences().set('auth', { ...storedAuth(), expiryTime: Math.floor(Date.now() / 1000) + seconds });

async function openLogin(acrValues?: string[], skipSSO = false) {
  const backend = { ...productionBackend, apiHost: `${provider.origin}/api` };
  const redirect = await new Promise<string | undefined>((resolve) => {
    new AuthContext(backend, preferences(), resolve, false).startAuthentication(skipSSO, acrValues);
  });
  const { code = '', state = '', session_state = '', scope, error } = getQueryParams(redirect ?? '');
  const result: AuthorizationResult = error
    ? { success: false, error }
    : { success: true, code, state, session_state };
  return { result, scope };
}

async function logIn(acrValues?: string[]) {
  const { result } = await openLogin(acrValues);
  await authService().finishAuthentication(result);
  await authService().fetchMissingLinks();
}

async function newLocator() {
  locator = await ServiceLocatorImpl.create();
  next = jest.fn();
  locator.resetServiceLocator = next;
  interceptors = setApiInterceptors(locator, { 7: { default: { EN: 'The operator’s own words' } } });
}

beforeAll(async () => {
  await remoteConfigService.setDefaults(defaults);
  provider = await startProvider();
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation((url, init) => {
    const form = new URLSearchParams(String(init?.body ?? ''));
    for (const name of ['code', 'code_verifier', 'refresh_token', 'id_token_hint'])
      if (form.get(name)) secrets.add(String(form.get(name)));
    return fetch(url, init);
  });
  for (const level of ['log', 'info', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...values) => void logged.push(values));
});
beforeEach(async () => {
  await newLocator();
  provider.steps.push({ person: 'nora' });
  await logIn();
  provider.requests.length = 0;
  recorder.clear();
});
afterEach(async () => {
  for (const { headers } of provider.requests)
    if (headers.authorization) secrets.add(headers.authorization.replace('Bearer ', ''));
  const told = inspect([recorder.get('crashReporter'), logged.splice(0)], {
    depth: null,
    maxStringLength: null,
  });
  const saved = `${await keyValueStore.getItem('queryCache')}`;
  const leaked = [...secrets].filter((secret) => told.includes(secret) || saved.includes(secret));

  // Cleans up before the check below, so that its failure doesn't affect the other tests.
  secrets.clear();
  ejectApiInterceptors(...interceptors);
  for (const name of Object.keys(provider.faults)) delete provider.faults[name];
  provider.answer = () => ({});
  connectionType$.set('unknown');
  await locator
    .getAuthService()
    .logout()
    .catch(() => undefined);
  await locator.resetApp();
  queryClient.clear();
  expect(leaked).toEqual([]);
});
afterAll(() => provider.close());

test('a login ends with tokens, the links of the user and exactly the scopes that were asked for', async () => {
  const { scope = '' } = await openLogin();
  expect(scope).toBe(generateScopesString());
  expect(getNeedsScopeUpdate(preferences().get('authScopesInfo'))).toBe(false);
  expect(preferences().get('veltrumIDSelfServiceURL')).toBe(`${provider.origin}/identity/overview`);
  expect(preferences().get('analyticsCorrelationId')).toMatch(/^[\da-f-]{36}$/);
});

test('a login is over before the provider has told of the user’s links', async () => {
  preferences().remove('veltrumIDSelfServiceURL');
  await authService().finishAuthentication((await openLogin()).result);
  expect(provider.requestsTo('/identity/userinfo')).toEqual([]);
  // The page is known as soon as the provider has told it, whatever becomes of the rest.
  provider.faults['identity.userinfo'] = { noAnswer: true };
  await authService().fetchMissingLinks();
  expect(preferences().get('veltrumIDSelfServiceURL')).toBeDefined();
});

test('a login and a log-out don’t fail where each answer takes more than 10 s', async () => {
  const { accessToken } = storedAuth();
  const send = jest.mocked(fetch).getMockImplementation() ?? fetch;
  const setTimer = jest.spyOn(globalThis, 'setTimeout');
  jest.mocked(fetch).mockImplementation(async (url, init) => {
    const answer = await send(url, init);
    for (const [giveUp, delay] of setTimer.mock.calls) if (delay === 10_000) giveUp();
    return init?.signal?.aborted ? Promise.reject(init.signal.reason) : answer;
  });
  await authService().finishAuthentication((await openLogin()).result);
  const outcome = await authService().logout();
  jest.mocked(fetch).mockImplementation(send);
  setTimer.mockRestore();
  expect(storedAuth().accessToken).not.toBe(accessToken);
  expect(outcome.ok).toBe(true);
});

test('an answer of another login, a refusal and a late answer change nothing', async () => {
  const auth = storedAuth();
  const { result } = await openLogin();
  await authService().finishAuthentication({ ...result, state: 'forged' } as AuthorizationResult);
  expect(authService().lastError$.get()).toBe(getString('generic_error'));
  expect(preferences().get('pendingAuthConfig')).toBeUndefined();

  provider.steps.push({ refuse: '' });
  await logIn([aal3]);
  expect(authService().lastError$.get()).toBe('access_denied');

  const late = await openLogin();
  authService().disabled = true;
  await authService().finishAuthentication(late.result);
  expect(provider.requestsTo('/identity/token')).toEqual([]);
  expect(storedAuth()).toBe(auth);
});

test('a code that the provider refuses starts the app over; the new login screen tells of it', async () => {
  const { result } = await openLogin();
  provider.faults['identity.token'] = { status: 400 };
  await expect(authService().finishAuthentication(result)).rejects.toThrow('HTTP status: 400');
  await locator.resetApp();
  expect(next).toHaveBeenCalledTimes(1);
  const successor: ServiceLocatorImpl = next.mock.calls[0][0];
  expect(successor.getAuthService().lastError$.get()).toBe(getString('generic_error_message'));
});

test('somebody else who logs in gets nothing of the customer before them', async () => {
  preferences().set('selectedSubscriptionMsisdn', '4799999999');
  const former = storedAuth();
  provider.steps.push({ person: 'mikkel' });
  await authService().finishAuthentication((await openLogin([], true)).result);
  expect(storedAuth()).toBe(former);
  await locator.resetApp();
  expect(next).toHaveBeenCalledTimes(1);
  const successor: ServiceLocatorImpl = next.mock.calls[0][0];
  expect(successor.getPreferencesService().get('selectedSubscriptionMsisdn')).toBeUndefined();
  expect(cacheOwner(successor.getPreferencesService())).toBe('mikkel');
  // Otherwise they would have to log in a second time.
  expect(getNeedsScopeUpdate(successor.getPreferencesService().get('authScopesInfo'))).toBe(false);
});

test('an expiring token is renewed once for all who ask; each renewal serves the next', async () => {
  expireIn(62);
  const { accessToken, config } = storedAuth();
  expect(await authService().getAccessToken()).toBe(accessToken);
  for (const round of [1, 2, 3]) {
    expireIn(60);
    const [first, second] = await Promise.all([
      authService().getAccessToken(),
      authService().getAccessToken(true),
    ]);
    expect([first, second]).toEqual([storedAuth().accessToken, storedAuth().accessToken]);
    expect(first).not.toBe(accessToken);
    expect(provider.requestsTo('/identity/token')).toHaveLength(round);
  }
  expect(storedAuth().config).toEqual(config);
  expireIn(-5);
  connectionType$.set('none');
  expect(await authService().getAccessToken()).toBe(storedAuth().accessToken);
  expect(provider.requestsTo('/identity/token')).toHaveLength(3);
});

test.each([
  ['a renewal', () => authService().getAccessToken(true)],
  ['a later start', () => new AuthServiceImpl(preferences(), locator.resetApp).fetchMissingLinks()],
])('%s also fetches the user’s page at the provider when the login didn’t get it', async (_, start) => {
  const address = preferences().get('veltrumIDSelfServiceURL');
  preferences().remove('veltrumIDSelfServiceURL');
  const known = new Promise((resolve) => {
    preferences()
      .observe('veltrumIDSelfServiceURL')
      .subscribe((value) => value && resolve(value));
  });
  await start();
  expect(address && (await known)).toBe(address);
  await start();
  expect(provider.requestsTo('/identity/userinfo')).toHaveLength(1);
});

test('the refresh token before the latest still works, as after a reload; an older one does not', async () => {
  const oldest = storedAuth();
  await authService().getAccessToken(true);
  preferences().set('auth', oldest);
  await authService().getAccessToken(true);
  await authService().getAccessToken(true);
  preferences().set('auth', oldest);
  await expect(authService().getAccessToken(true)).rejects.toThrow('HTTP status: 400');
});

test.each([
  [{ status: 400 }, 1],
  [{ status: 403 }, 1],
  [{ status: 408 }, 0],
  [{ status: 429 }, 0],
  [{ status: 500 }, 0],
  [{ noAnswer: true }, 0],
])('a renewal that meets %j fails for all who wait, with %i reset', async (fault, resets) => {
  provider.faults['identity.token'] = fault;
  const both = [authService().getAccessToken(true), authService().getAccessToken(true)];
  const [first, second] = await Promise.allSettled(both);
  expect(first).toMatchObject({ status: 'rejected' });
  expect(second).toEqual(first);
  expect(reports()).toHaveLength(1);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(next).toHaveBeenCalledTimes(resets);
});

test('the page of a firewall in place of new tokens logs nobody out', async () => {
  jest.mocked(fetch).mockResolvedValueOnce(new Response('<!DOCTYPE html>Access denied', { status: 403 }));
  await expect(authService().getAccessToken(true)).rejects.toThrow('HTTP status: 403');
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(next).not.toHaveBeenCalled();
});

test('a renewal that answers late is waited for no longer than 10 s, but its tokens are kept', async () => {
  expireIn(5);
  const { accessToken } = storedAuth();
  const { fetch: send } = globalThis;
  const setTimer = jest.spyOn(globalThis, 'setTimeout');
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  jest.mocked(fetch).mockImplementationOnce(async (url, init) => {
    const answer = await send(url, init);
    await arrival;
    return init?.signal?.aborted ? Promise.reject(init.signal.reason) : answer;
  });
  const renewal = authService().getAccessToken(true);
  for (const [giveUp, delay] of setTimer.mock.calls) if (delay === 10_000) giveUp();
  setTimer.mockRestore();
  await expect(renewal).rejects.toThrow('takes too long');

  const next = authService().getAccessToken();
  arrive();
  expect(await next).not.toBe(accessToken);
  expect(await next).toBe(storedAuth().accessToken);
  expect(provider.requestsTo('/identity/token')).toHaveLength(1);
});

test.each(['during', 'after'])('a renewal refused %s a new login leaves it alone', async (moment) => {
  const { result } = await openLogin();
  await getUnfinishedLogin();
  let refuse = () => {};
  jest.mocked(fetch).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        refuse = () => resolve(new Response('', { status: 400 }));
      }),
  );
  const renewal = authService().getAccessToken(true);
  const login = runLogin(() => authService().finishAuthentication(result));
  if (moment === 'after') await login;
  refuse();
  await login;
  expect(await renewal).toBe(storedAuth().accessToken);
  expect(next).not.toHaveBeenCalled();
});

test('a call with a stale token is repeated once with a new one, never for ever', async () => {
  const old = storedAuth().accessToken;
  let refusals = 1;
  provider.answer = () =>
    refusals-- > 0 ? { status: 401, body: { errorCode: 40105 } } : { body: { at: '2026-01-02' } };
  const response = await axios.post('/orders/v1/', { amount: 1 });
  expect([response.status, response.data]).toEqual([200, { at: new Date(2026, 0, 2) }]);
  const tokens = provider.requestsTo('/api/orders/v1/').map(({ headers }) => headers.authorization);
  expect(tokens).toEqual([`Bearer ${old}`, `Bearer ${storedAuth().accessToken}`]);

  refusals = 99;
  await expect(axios.get('/orders/v1/')).rejects.toMatchObject({ errorCode: 40105 });
  expect(refusals).toBe(97);

  provider.faults['identity.token'] = { status: 500 };
  const failure = await axios.get('/orders/v1/').catch((error) => error);
  expect(getErrorDescription(failure)).toBe(getString('generic_error_message'));
});

test('a call whose token is renewed only after the login has ended isn’t repeated', async () => {
  provider.answer = () => ({ status: 401, body: { errorCode: 40105 } });
  const { fetch: send } = globalThis;
  jest.mocked(fetch).mockImplementationOnce(async (url, init) => {
    const answer = await send(url, init);
    await locator.resetApp();
    return answer;
  });
  await expect(axios.post('/orders/v1/')).rejects.toEqual(makeApiError({}));
  expect(provider.requestsTo('/api/orders/v1/')).toHaveLength(1);
});

describe('a call that needs level 3', () => {
  beforeEach(() => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    provider.answer = ({ caller }) =>
      caller?.level === 3 ? { body: { ok: true } } : { status: 401, body: { errorCode: 4012203 } };
  });

  test.each([true, false])('waits for the login and goes on when that is confirmed: %s', async (confirms) => {
    jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {
      provider.steps.push(confirms ? { confirm: 'yes' } : 'cancel');
      void logIn([...requiredACRValues$.get()]).then(() => requiredACRValues$.set([]));
    });
    const call = axios.get('/sim/v1/');
    if (confirms) expect((await call).data).toEqual({ ok: true });
    else expect(isRefused(await call.catch((error) => error))).toBe(true);
    expect(requiredACRValues$.get()).toEqual([]);
  });
});

test('the error record names the call and no secret of it', async () => {
  secrets.add('9731');
  provider.answer = () => ({
    status: 409,
    body: { errorCode: 7, resourceId: 'barring-v1', httpStatus: 409, description: 'raw' },
  });
  const call = axios.get('/barring/v1/', { params: { id: 1 }, headers: { 'x-veltrum-barring-PIN': '9731' } });
  const error = await call.catch((caught) => caught);
  captureException(error);
  expect(error).toMatchObject({
    errorCode: 7,
    description: 'The operator’s own words',
    apiErrorInfo: {
      method: 'GET',
      url: `${provider.origin}/api/barring/v1/?textLanguage=EN&id=1`,
      status: 409,
      response: { description: 'raw' },
      friendlyMessage: 'The operator’s own words',
    },
  });
  expect(error.apiErrorInfo.headers.authorization).toBe('');
  expect(error.apiErrorInfo.headers['Accept-Language']).toBe('EN');
  expect(provider.requestsTo('/api/barring/v1/')[0]?.headers).toMatchObject({
    'x-veltrum-barring-pin': '9731',
  });
});

describe('log-out', () => {
  test.each([
    ['succeeds', {}, { ok: true, status: 200, hasSeenWarning: false }, []],
    [
      'fails',
      { status: 500 },
      { ok: false, status: 500, hasSeenWarning: false },
      ['Error: Error received while logging out'],
    ],
    [
      'gets no answer',
      { noAnswer: true },
      { ok: false, status: 0, hasSeenWarning: false },
      [expect.stringContaining('fetch failed')],
    ],
  ])('%s at the provider: the app starts over all the same', async (_, fault, outcome, expected) => {
    provider.faults['identity.logout'] = fault;
    await Promise.all([logOut(locator), logOut(locator)]);
    expect(provider.requestsTo('/identity/logout')).toHaveLength(1);
    expect(reports()).toEqual(expected);
    const successor: ServiceLocatorImpl = next.mock.calls[0][0];
    expect(successor.getPreferencesService().get('_lastLogoutState')).toEqual(outcome);
    expect(successor.getPreferencesService().get('auth')).toBeUndefined();
    successor.getPreferencesService().remove('_lastLogoutState');
  });

  test('without an endpoint for it', async () => {
    provider.faults['identity.logout'] = { status: 404 };
    await logIn();
    await logOut(locator);
    expect(reports()).toEqual(['Error: Unable to get logout information']);
    expect(next).toHaveBeenCalledTimes(1);
  });

  test('ends push messages first, and goes on when that fails', async () => {
    preferences().set('messagingDeviceToken', 'device-1');
    provider.answer = () => ({ status: 500 });
    await logOut(locator);
    const paths = provider.requests.map(({ path }) => path);
    expect(paths).toEqual(['/api/app-push-subscription/v1/device-1', '/identity/logout']);
    expect(next).toHaveBeenCalledTimes(1);
  });
});
