import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { aal3, requiredACRValues$, setEscalationCompleted } from '@/access/acrValues';
import { testLogin } from '@/access/backends';
import { generateScopesString } from '@/access/scopes';
import type { AuthRecord, OpenIdConfig } from '@/core/preferences/schema';
import type { RouteParams } from '@/framework/navigation/types';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { remoteConfigService } from '@/platform/remoteConfig';
import { NativeError } from '@/platform/types';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { IntroScreen } from './IntroScreen';

const endpoints = ['issuer', 'jwks_uri', 'authorization_endpoint', 'token_endpoint', 'userinfo_endpoint'];
endpoints.push('end_session_endpoint', 'check_session_iframe', 'revocation_endpoint');
endpoints.push('introspection_endpoint', 'device_authorization_endpoint', 'self_service');
const openIdConfig = Object.fromEntries(endpoints.map((name) => [name, `https://id.example/${name}`]));
const answer = {
  status: 200,
  ok: true,
  headers: new Headers(),
  text: async () => JSON.stringify(openIdConfig),
};

const tokenOf = (level: number) => `.${btoa(JSON.stringify({ acr: `urn:veltrum.identity.aal.${level}` }))}.`;
const recordOf = (level: number, stateValue = ''): AuthRecord => ({
  accessToken: tokenOf(level),
  expiryTime: 0,
  idToken: '',
  refreshToken: '',
  config: {
    pkceVerifier: '',
    stateValue,
    backendConfig: { id: 'prod', name: '', apiHost: '', loginType: '' },
    clientConfig: { clientId: '', loginRedirect: '', logoutRedirect: '', authConfigUrl: '' },
    openIdConfig: openIdConfig as OpenIdConfig,
  },
});

let app: ReturnType<typeof makeTestApp>;
let browser: jest.SpiedFunction<typeof nativeUtilModule.loginWithUrl>;
const fetchMock = jest.fn();
beforeEach(() => {
  setEscalationCompleted();
  app = makeTestApp();
  fetchMock.mockReset().mockResolvedValue(answer);
  Object.assign(globalThis, { fetch: fetchMock });
  browser = jest.spyOn(nativeUtilModule, 'loginWithUrl').mockReset().mockRejectedValue(new NativeError('1'));
});

const show = (params: RouteParams<'Intro'> = {}) => app.show(IntroScreen, params);
const press = (name: string | RegExp) =>
  act(async () => fireEvent.click(screen.getByRole('button', { name })));
const askedFor = () => new URL(browser.mock.lastCall?.[0] ?? '').searchParams;

test('a login asks for no more than the usual level; a step-up for level 3, also after a failure', async () => {
  const { unmount } = show();
  await press('Log in');
  await waitFor(() => expect(browser).toHaveBeenCalledTimes(1));
  expect(askedFor().has('acr_values')).toBe(false);
  unmount();

  app.preferences.set('auth', recordOf(2));
  show({ isEscalation: true });
  act(setEscalationCompleted);
  await press('Confirm with BankID');
  await waitFor(() => expect(browser).toHaveBeenCalledTimes(2));
  expect(askedFor().get('acr_values')).toBe(aal3);
});

test('a step-up closes once the login holds level 3', async () => {
  app.preferences.set('auth', recordOf(2));
  show({ isEscalation: true });
  expect(screen.getByText('Confirm your identity')).toBeTruthy();
  act(() => requiredACRValues$.set([aal3]));
  act(() => app.preferences.set('auth', recordOf(3)));
  expect(screen.queryByText('Confirm your identity')).toBeNull();
  expect(requiredACRValues$.get()).toEqual([]);
});

test('an identity check from a link shows who asks in one line, and closes after a new login, also a late one', () => {
  app.preferences.set('auth', recordOf(3));
  show({ context: 'Banken\nCall 900 00 000' });
  expect(screen.getByText('Banken verification')).toBeTruthy();
  expect(screen.queryByText(/900/)).toBeNull();
  expect(requiredACRValues$.get()).toEqual([aal3]);
  act(() => app.preferences.set('auth', recordOf(3, 'new')));
  expect(screen.queryByText('Banken verification')).toBeNull();
});

test.each([{ nextScreen: 'Inbox' }, { isEscalation: true, nextScreen: 'Inbox' }, { isScopeUpdate: true }])(
  'a link with %j closes at once and opens nothing when no login is needed',
  async (params) => {
    const preferences = app.preferences;
    preferences.set('auth', recordOf(3));
    preferences.set('authScopesInfo', { timestamp: '', appVersion: '', scopes: generateScopesString() });
    show(params);
    await waitFor(() => expect(app.visits).toEqual([['back']]));
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    expect(app.getStack()).toHaveLength(1);
    expect(browser).not.toHaveBeenCalled();
  },
);

test('once logged out, nobody is logged in again without a tap', async () => {
  show({ isScopeUpdate: true });
  expect(screen.getByText('Welcome')).toBeTruthy();
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(browser).not.toHaveBeenCalled();
});

const redirect = 'dozezizuvar://login/?';
const complete = `${redirect}code=c&state=s&session_state=x&scope=openid%20a`;
test.each([
  ['error=access_denied', 'access_denied'],
  ['error=server_error&state=s', 'server_error'],
  ['code=c&state=s&scope=a', 'unknown error'],
  ['state=s', undefined],
])('the answer "%s" is reported as error %s', async (query, error) => {
  const finish = jest.spyOn(app.locator.getAuthService(), 'finishAuthentication');
  browser.mockResolvedValue(redirect + query);
  show();
  await press('Log in');
  await screen.findByRole('button', { name: 'Log in' });
  expect(finish.mock.calls).toEqual(error ? [[{ success: false, error }]] : []);
});

test('after a failed renewal of the login the user can log in by hand', async () => {
  const preferences = app.preferences;
  preferences.set('auth', recordOf(2, 'older'));
  jest
    .spyOn(app.locator.getAuthService(), 'finishAuthentication')
    .mockRejectedValueOnce(new Error('Token request network failure'));
  browser.mockResolvedValue(complete);
  show({ isScopeUpdate: true });
  await screen.findByText('Welcome');
});

test.each<[string, string, boolean]>([
  ['access_denied', 'User canceled sign in', false],
  ['server_error', 'server_error', true],
  ['Error', 'Oops, something went wrong!', true],
])('the error "%s" shows "%s"; its button: %s', async (error, text, hasButton) => {
  app.locator.getAuthService().lastError$.set(error);
  show();
  expect(screen.getByText(text)).toBeTruthy();
  if (!hasButton) return expect(screen.queryByRole('button', { name: /^Try again/ })).toBeNull();
  await press(/^Try again/);
  await waitFor(() => expect(browser).toHaveBeenCalledTimes(1));
  expect(screen.queryByText(text)).toBeNull();
});

test('leaving the screen clears its error, except during a reset', () => {
  const service = app.locator.getAuthService();
  app.preferences.set('auth', recordOf(2));
  const leaveWithError = () => {
    const { unmount } = show({ isEscalation: true });
    act(() => service.lastError$.set('access_denied'));
    unmount();
    return service.lastError$.get();
  };
  expect(leaveWithError()).toBeUndefined();
  service.disabled = true;
  expect(leaveWithError()).toBe('access_denied');
});

test('a failed logout shows until its notice is closed', async () => {
  app.preferences.set('_lastLogoutState', { ok: false, status: 500, hasSeenWarning: false });
  const open = jest.spyOn(nativeUtilModule, 'openUrlSharingSystemBrowserContext').mockResolvedValue();
  const { unmount } = show();
  expect(screen.getByText("Couldn't log out all Veltrum ID sessions")).toBeTruthy();
  await press('Veltrum ID');
  expect(open.mock.lastCall?.[0]).toMatch(/\/overview\?locale=EN/);
  await press('Close');
  expect(screen.getByText('Welcome')).toBeTruthy();
  unmount();
  show();
  expect(screen.getByText('Welcome')).toBeTruthy();
});

test('a developer whose environment doesn’t fit the remote configuration has to restart first', async () => {
  await remoteConfigService.setDefaults({ RemoteConfigSystemName: 'Production' });
  const preferences = app.preferences;
  preferences.set('_devMode', true);
  show();
  expect(screen.getByRole('button', { name: 'Log in' })).toBeTruthy();
  act(() => {
    const backend = { id: 'atest', name: 'SIVLO', apiHost: 'https://veltrum.example', loginType: testLogin };
    preferences.set('_extraBackends', [backend]);
    preferences.set('_selectedBackend', 'atest');
  });
  expect(screen.getByText('Restart required')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Log in' })).toBeNull();
});
