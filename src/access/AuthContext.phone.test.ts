import { waitFor } from '@testing-library/react-native';
import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { getString } from '@/core/texts/getString';
import { browser } from '@/platform/testing/browser';
import { AuthContext } from './AuthContext';
import { productionBackend } from './backends';

const names = ['issuer', 'jwks_uri', 'authorization_endpoint', 'token_endpoint', 'userinfo_endpoint'];
names.push('end_session_endpoint', 'check_session_iframe', 'revocation_endpoint', 'introspection_endpoint');
names.push('device_authorization_endpoint', 'self_service');
const discovery = JSON.stringify(
  Object.fromEntries(names.map((name) => [name, `https://id.example/${name}`])),
);

beforeEach(() => {
  Object.assign(globalThis, { fetch: async () => new Response(discovery) });
  browser.opened.length = 0;
  browser.failure = undefined;
  browser.visitor = async (url) => `dozezizuvar://login/?code=c&${new URL(url).searchParams}`;
});

function start() {
  const preferences = new PreferencesService(new InMemoryPreferenceStore());
  const handler = jest.fn();
  return { preferences, handler, context: new AuthContext(productionBackend, preferences, handler, false) };
}

test('a second tap before the browser shows leaves the login alone', async () => {
  const { preferences, handler, context } = start();
  const { visitor } = browser;
  let finish = () => {};
  const isFinished = new Promise<void>((resolve) => {
    finish = resolve;
  });
  browser.visitor = (url) => isFinished.then(() => visitor(url));
  const tap = async () => {
    context.startAuthentication(false);
    await waitFor(() => expect(context.authRequested$.get()).toBe(false));
  };
  await tap();
  await tap();
  finish();
  await waitFor(() => expect(handler).toHaveBeenCalled());
  expect(browser.opened).toHaveLength(1);
  const state = preferences.get('pendingAuthConfig')?.stateValue;
  expect(handler.mock.calls).toEqual([[expect.stringContaining(`state=${state}`)]]);
  expect(context.lastError$.get()).toBeUndefined();

  await tap();
  await waitFor(() => expect(handler).toHaveBeenCalledTimes(2));
});

test.each([
  ['has no browser', 'ERR_NO_MATCHING_ACTIVITY', 'login_no_browser'],
  ['can’t open it just now', 'ERR_MISSING_ACTIVITY', 'generic_error_message'],
] as const)('a phone that %s says so', async (_, code, text) => {
  browser.failure = code;
  const { handler, context } = start();
  context.startAuthentication(false);
  await waitFor(() => expect(context.lastError$.get()).toBe(getString(text)));
  expect(handler).not.toHaveBeenCalled();
});
