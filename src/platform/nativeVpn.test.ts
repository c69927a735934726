import { nativeVpnModule as vpn } from './nativeVpn';
import { device } from './simulated-phone/device';
import type { VpnOperation } from './types';

let states: number[] = [];
let subscription: { remove(): void };

beforeEach(async () => {
  jest.useFakeTimers();
  device.reset();
  states = [];
  subscription = vpn.onVpnStateChanged(({ state }) => states.push(state));
  await Promise.resolve();
});
afterEach(() => subscription.remove());

async function connect() {
  await vpn.installProfile();
  await vpn.loginWithToken('token');
  const started = vpn.startWithLocationCode('optimal');
  await jest.runAllTimersAsync();
  await started;
}

test('goes from no profile to a tunnel and back', async () => {
  await connect();
  expect(await vpn.getStartVpnTimestamp()).toBeGreaterThan(0);
  const stopped = vpn.stop();
  await jest.runAllTimersAsync();
  await stopped;
  expect(states).toEqual([0, 4, 1, 2, 3, 4]);
  expect(await vpn.getStartVpnTimestamp()).toBeNull();
});

test('a stop while it connects wins', async () => {
  await vpn.installProfile();
  await vpn.loginWithToken(null);
  const both = [vpn.startWithLocationCode('optimal'), vpn.stop()];
  await jest.runAllTimersAsync();
  await Promise.all(both);
  expect(states).toEqual([0, 4, 1, 3, 4]);
});

test('tells of changes from outside, and a new listener of the present state', async () => {
  await connect();
  const listener = jest.fn();
  const other = vpn.onVpnStateChanged(listener);
  await Promise.resolve();
  expect(listener).toHaveBeenLastCalledWith({ state: 2 });
  other.remove();
  device.set({ vpn: { installed: false } });
  expect(states.at(-1)).toBe(0);
});

test('logging out ends the tunnel and the login, not the profile', async () => {
  await connect();
  expect(await vpn.logout()).toBe(true);
  expect([vpn.isLoggedIn(), vpn.isProfileInstalled(), states.at(-1)]).toEqual([false, true, 4]);
});

test('needs a profile and a login to start', async () => {
  await expect(vpn.startWithLocationCode('optimal')).rejects.toMatchObject({ code: 'profile' });
  await vpn.installProfile();
  await expect(vpn.startWithLocationCode('optimal')).rejects.toMatchObject({ code: 'login' });
});

const operations: Record<VpnOperation, () => Promise<unknown>> = {
  updateNetworkList: () => vpn.updateNetworkList([], []),
  loginWithToken: () => vpn.loginWithToken('token'),
  getStartVpnTimestamp: vpn.getStartVpnTimestamp,
  logout: vpn.logout,
  getDeviceIdentifier: vpn.getDeviceIdentifier,
  getCarrierId: vpn.getCarrierId,
  installProfile: vpn.installProfile,
  stop: vpn.stop,
  startWithLocationCode: () => vpn.startWithLocationCode('optimal'),
};
test.each(Object.entries(operations))('%s can be made to fail', async (name, run) => {
  device.set({ vpn: { failing: [name as VpnOperation] } });
  await expect(run()).rejects.toMatchObject({ code: 'vpn' });
});
