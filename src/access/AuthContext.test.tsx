import { act, renderHook, waitFor } from '@testing-library/react';
import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { getString } from '@/core/texts/getString';
import { sha256Base64Url } from '@/platform/hash';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { NativeError } from '@/platform/types';
import { type RedirectHandler, useAuthContext } from './AuthContext';
import { aal3, requiredACRValues$ } from './acrValues';
import { productionBackend } from './backends';

const provider = 'https://login.veltrum.example';
const names = [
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
];
const discovery = JSON.stringify(Object.fromEntries(names.map((name) => [name, `${provider}/${name}`])));

const fetchDocument = jest.fn();
const openBrowser = jest.spyOn(nativeUtilModule, 'loginWithUrl');
Object.assign(globalThis, { fetch: fetchDocument });

let preferences: PreferencesService;
beforeEach(() => {
  preferences = new PreferencesService(new InMemoryPreferenceStore());
  fetchDocument.mockReset().mockImplementation(async () => ({
    status: 200,
    ok: true,
    headers: new Map(),
    text: async () => discovery,
  }));
  openBrowser.mockReset().mockResolvedValue('dozezizuvar://login/?code=1');
  requiredACRValues$.set([]);
});
afterEach(() => jest.useRealTimers());

const draw = (handler: RedirectHandler = () => {}, isScopeUpdate = false) =>
  renderHook(() => useAuthContext(productionBackend, preferences, (url) => handler(url), isScopeUpdate));

test('each login opens one browser, with secrets of its own', async () => {
  const { result } = draw();
  act(() => {
    result.current.startAuthentication(false);
    result.current.startAuthentication(true, [aal3]);
  });
  await waitFor(() => expect(openBrowser).toHaveBeenCalledTimes(1));
  const first = preferences.get('pendingAuthConfig');
  const { searchParams } = new URL(openBrowser.mock.calls[0]?.[0] ?? '');
  expect([...searchParams.keys()].join()).toBe(
    'client_id,response_type,code_challenge,code_challenge_method,redirect_uri,scope,state,prompt,acr_values',
  );
  expect(first?.pkceVerifier).toMatch(/^[\w-]{86}$/);
  expect(searchParams.get('code_challenge')).toBe(sha256Base64Url(first?.pkceVerifier ?? ''));
  expect(searchParams.get('acr_values')).toBe(aal3);

  act(() => result.current.startAuthentication(false));
  await waitFor(() => expect(openBrowser).toHaveBeenCalledTimes(2));
  expect(openBrowser.mock.calls[1]?.[0]).not.toMatch(/prompt|acr_values/);
  expect(preferences.get('pendingAuthConfig')?.stateValue).not.toBe(first?.stateValue);
});

test('a provider that can’t be reached is tried again; then the user hears of it and may start anew', async () => {
  jest.useFakeTimers();
  fetchDocument.mockRejectedValue(new Error('offline'));
  const { result } = draw();
  act(() => result.current.startAuthentication(false));
  expect(result.current.authRequested$.get()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.authRequested$.get()).toBe(false);
  expect(result.current.lastError$.get()).toBe(getString('generic_error_message'));

  fetchDocument.mockResolvedValue({ status: 200, headers: new Map(), text: async () => discovery });
  act(() => result.current.startAuthentication(false));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(openBrowser).toHaveBeenCalledTimes(1);
  expect(result.current.lastError$.get()).toBeUndefined();
});

test.each([
  ['1', undefined, 1],
  ['-2', getString('login_no_browser'), 0],
  ['other', getString('generic_error_message'), 0],
])('a browser that ends with %s shows %j', async (code, text, callbacks) => {
  openBrowser.mockRejectedValue(new NativeError(code));
  const handler = jest.fn();
  const { result } = draw(handler);
  result.current.lastError$.set('old');
  act(() => result.current.startAuthentication(false));
  await waitFor(() => expect(result.current.lastError$.get()).toBe(text));
  expect(handler.mock.calls).toEqual(Array(callbacks).fill([undefined]));
});

test('drawing the screen anew keeps a step-up; leaving it ends the step-up and a login not yet open', async () => {
  requiredACRValues$.set([aal3]);
  const { result, rerender, unmount } = draw();
  const context = result.current;
  rerender();
  expect(result.current).toBe(context);
  expect(requiredACRValues$.get()).toEqual([aal3]);
  context.startAuthentication(false);
  unmount();
  expect(requiredACRValues$.get()).toEqual([]);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(openBrowser).not.toHaveBeenCalled();
});

test('new scopes open the login without a tap, but not while another login is being finished', async () => {
  let finish = () => {};
  const handler = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  draw(handler, true);
  await waitFor(() => expect(handler).toHaveBeenCalledWith('dozezizuvar://login/?code=1'));
  draw(handler, true);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(openBrowser).toHaveBeenCalledTimes(1);
  await act(async () => finish());
  // The second screen learns that there is nothing to wait for any more.
  await waitFor(() => expect(handler.mock.calls).toEqual([['dozezizuvar://login/?code=1'], [undefined]]));
  draw(handler, true);
  await waitFor(() => expect(openBrowser).toHaveBeenCalledTimes(2));
  await act(async () => finish());
});
