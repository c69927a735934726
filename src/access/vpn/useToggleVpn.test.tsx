import { act, renderHook } from '@testing-library/react';
import { VpnState } from '@/core/locator/VpnService';
import { nativeVpnModule as native } from '@/platform/nativeVpn';
import type { VpnOperation } from '@/platform/types';
import { makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { useToggleVpn } from './useToggleVpn';

const token = 'POST /vpn/v1/tokens';
const businessToken = 'POST /vpn-administration-business/v1/tokens/business';
const operations = ['updateNetworkList', 'loginWithToken', 'startWithLocationCode', 'stop'] as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Start {
  isOn?: boolean;
  isLoggedIn?: boolean;
  product?: 'nuvel' | 'radirOduz';
  backend?: string;
  failing?: VpnOperation[];
  answers?: Answers;
}

/** Cafe has automatic VPN, Home was taken off it. */
async function start(options: Start = {}) {
  const { isOn = false, isLoggedIn = isOn, failing = [], backend } = options;
  const product = 'product' in options ? options.product : 'nuvel';
  const app = makeTestApp(
    options.answers ?? { [token]: { tokenId: 'T1' }, [businessToken]: { tokenId: 'B1' } },
  );
  app.preferences.set('untrustedNetworkList', ['Cafe']);
  app.preferences.set('trustedNetworksList', ['Home']);
  app.preferences.set('nuvelWiFi', product);
  app.preferences.set('_selectedBackend', backend);
  setDevice({ vpn: { installed: true, loggedIn: isLoggedIn, startedAt: isOn ? Date.now() : 0, failing } });
  await jest.advanceTimersByTimeAsync(0);

  const calls: unknown[][] = [];
  for (const operation of operations) {
    const run = native[operation] as (...values: unknown[]) => Promise<unknown>;
    jest.spyOn(native, operation).mockImplementation((...values: unknown[]) => {
      calls.push([operation, ...values]);
      return run(...values);
    });
  }
  const { result } = renderHook(() => useToggleVpn(), { wrapper: app.wrapper });
  const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await settle();
  expect(result.current.isOn).toBe(isOn);
  const lists = () => [
    app.preferences.get('untrustedNetworkList'),
    app.preferences.get('trustedNetworksList'),
  ];
  const snacks = () =>
    app.locator
      .getSnackService()
      .snacks$.get()
      .map(({ message }) => message);
  return { ...app, calls, lists, result, settle, snacks };
}

const added = (network: string) => `${network} is added to "Networks with automatic VPN"`;
const removed = (network: string) => `${network} is removed from "Networks with automatic VPN"`;
const login = ['loginWithToken', 'T1'];
const up = ['startWithLocationCode', 'optimal'];
const unchanged = [['Cafe'], ['Home']];

test.each<[string, Start, string | undefined, unknown[][], string[][], string[]]>([
  [
    'on, at a new network',
    {},
    'Hotel',
    [['updateNetworkList', ['Cafe', 'Hotel'], ['Home']], login, up],
    [['Hotel', 'Cafe'], ['Home']],
    [added('Hotel')],
  ],
  [
    'on, at a trusted network',
    { isLoggedIn: true },
    'Home',
    [['updateNetworkList', ['Cafe', 'Home'], []], up],
    [['Home', 'Cafe'], []],
    [added('Home')],
  ],
  ['on, at an automatic network', {}, 'Cafe', [login, up], unchanged, []],
  ['on, without Wi-Fi', { isLoggedIn: true }, undefined, [up], unchanged, []],
  ['on, as a business', { product: 'radirOduz' }, undefined, [['loginWithToken', 'B1'], up], unchanged, []],
  ['on, on a test backend', { backend: 'atest' }, undefined, [['loginWithToken', null], up], unchanged, []],
  ['on, on a named production', { backend: 'PROD-2' }, undefined, [login, up], unchanged, []],
  [
    'off, at an automatic network',
    { isOn: true },
    'Cafe',
    [['stop'], ['updateNetworkList', [], ['Cafe', 'Home']]],
    [[], ['Cafe', 'Home']],
    [removed('Cafe')],
  ],
  ['off, at a trusted network', { isOn: true }, 'Home', [['stop']], unchanged, []],
  [
    'off, without a login',
    { isOn: true, isLoggedIn: false, answers: {} },
    undefined,
    [['stop']],
    unchanged,
    [],
  ],
])('switched %s', async (_, options, network, calls, lists, snacks) => {
  const app = await start(options);
  act(() => void app.result.current.toggleVpn(network));
  expect(app.result.current.inProgress).toBe(true);
  await app.settle();
  expect(app.result.current).toMatchObject({ isOn: !options.isOn, inProgress: false, vpnError: undefined });
  expect(app.calls).toEqual(calls);
  expect(app.lists()).toEqual(lists);
  expect(app.snacks()).toEqual(snacks);
});

test('a second screen joins a login that is under way', async () => {
  const { calls, result, settle, wrapper, writes } = await start();
  const other = renderHook(() => useToggleVpn(), { wrapper }).result;
  act(() => {
    void result.current.toggleVpn();
    void other.current.toggleVpn();
  });
  await settle();
  expect([result.current.isOn, other.current.isOn]).toEqual([true, true]);
  expect(writes.map(([request]) => request)).toEqual([token]);
  expect(calls.filter(([operation]) => operation === 'loginWithToken')).toEqual([login]);
});

const title = 'Oops, something went wrong!';
const tryLater = 'Please try again later';
const loginIssue = {
  title,
  description: 'Error when trying to log in to start VPN. Please try again.',
  mayHaveTooManyDevices: true,
};
const full = 'Remove a device first';
test.each<[string, Start, object | undefined, unknown[][]]>([
  [
    'one device too many',
    { answers: { [token]: refuse(409, { description: full }) } },
    { title, description: full, mayHaveTooManyDevices: true },
    [],
  ],
  [
    'an outage',
    { answers: { [token]: refuse(503, { description: '' }) } },
    { ...loginIssue, mayHaveTooManyDevices: false },
    [],
  ],
  ['no token in the answer', { answers: { [token]: {} } }, loginIssue, []],
  ['no product', { product: undefined }, loginIssue, []],
  ['a refused login', { failing: ['loginWithToken'] }, loginIssue, [login]],
  ['a failed start', { failing: ['startWithLocationCode'] }, { title, description: tryLater }, [login, up]],
  ['a failed stop', { isOn: true, failing: ['stop'] }, { title, description: tryLater }, [['stop']]],
])('%s leaves switch and lists as they were', async (_, options, error, calls) => {
  const app = await start(options);
  act(() => void app.result.current.toggleVpn('Cafe'));
  await app.settle();
  expect(app.result.current).toMatchObject({ isOn: !!options.isOn, inProgress: false, vpnError: error });
  expect([app.calls, app.lists()]).toEqual([calls, unchanged]);
});

test.each([
  ['NO', false],
  ['SE', true],
  ['', true],
])('a start in country "%s" is tracked and noted; abroad: %s', async (countryCode, isAbroad) => {
  const app = await start({ isLoggedIn: true });
  const track = jest.spyOn(app.locator.getAnalyticsService(), 'trackEvent');
  act(() => app.locator.getPermissionsService().locationPermissionStatus$.set('granted'));
  setDevice({ permissions: { location: 'granted' }, position: { countryCode } });
  act(() => void app.result.current.toggleVpn('Cafe'));
  await app.settle();
  const card = app.preferences.get('nuvelVpnConnectedCardExpiryTime');
  expect(card?.networkName).toBe('Cafe');
  expect((card?.expiryTime ?? 0) - Date.now() / 1000).toBeCloseTo(86_400, -1);
  expect(app.result.current.isAbroad).toBe(isAbroad);
  expect(track.mock.calls.map(([name, params]) => [name, params])).toEqual([
    ['nuvel_wifi_changed', expect.objectContaining({ nuvel_action: 'NUVEL WIFI activated' })],
  ]);
});

const remove = ['updateNetworkList', [], ['Cafe', 'Home']];
test.each<[string, Start, string | undefined, unknown[][]]>([
  ['another network, while on', { isOn: true }, 'Home', [['stop'], remove, up]],
  ['this network, while on', { isOn: true }, 'Cafe', [['stop'], remove]],
  ['a network, while off and with nothing to stop', { failing: ['stop'] }, 'Home', [['stop'], remove]],
])('removes %s', async (_, options, current, calls) => {
  const app = await start(options);
  act(() => void app.result.current.removeNetworkAndRestart('Cafe', current));
  await app.settle();
  expect(app.calls).toEqual(calls);
  expect(app.lists()).toEqual([[], ['Cafe', 'Home']]);
  expect(app.result.current.inProgress).toBe(false);
});

test.each<[VpnOperation, boolean, string[][]]>([
  ['stop', true, unchanged],
  ['updateNetworkList', false, unchanged],
  ['startWithLocationCode', false, [[], ['Cafe', 'Home']]],
])('a network is removed and %s fails: the customer is told', async (operation, isOn, lists) => {
  const app = await start({ isOn: true, failing: [operation] });
  act(() => void app.result.current.removeNetworkAndRestart('Cafe', 'Home'));
  await app.settle();
  expect(app.result.current).toMatchObject({
    isOn,
    inProgress: false,
    vpnError: { title, description: tryLater },
  });
  expect(app.lists()).toEqual(lists);
});

test('the length of the session runs on after an interruption, and ends with the tunnel', async () => {
  const { result, vpn } = await start({ isOn: true });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await wait(65);
  expect(result.current.sessionLength).toBe('1m');
  act(() => vpn.state$.set(VpnState.REASSERTING));
  await wait(3600);
  expect(result.current.sessionLength).toBe('1m');
  act(() => vpn.state$.set(VpnState.CONNECTED));
  await wait(1);
  expect(result.current.sessionLength).toBe('1h');
  setDevice({ vpn: { startedAt: 0 } });
  await wait(1);
  expect(result.current.sessionLength).toBe('');
});
