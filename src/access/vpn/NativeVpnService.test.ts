import { type VpnProduct, VpnState } from '@/core/locator/VpnService';
import { files } from '@/platform/files';
import { nativeVpnModule as native } from '@/platform/nativeVpn';
import { recorder } from '@/platform/recorder';
import { device } from '@/platform/simulated-phone/device';
import { logVPNErrorsFromAndroid } from './logVPNErrorsFromAndroid';
import { NativeVpnService } from './NativeVpnService';
import { vpnStateName, vpnStateString } from './vpnState';

const settled = () => new Promise((resolve) => setTimeout(resolve));
const configure = jest.spyOn(native, 'configureWithHostBaseURL');
const logout = jest.spyOn(native, 'logout');
const reports = () =>
  recorder.get('crashReporter').map(({ values: [error, extra] }) => [String(error), extra]);

beforeEach(() => {
  localStorage.clear();
  device.reset();
  recorder.clear();
  jest.clearAllMocks();
});

const ids = ['no.veltrum.ruza.networkextension', 'group.no.veltrum.ruza'];
test.each<[boolean, VpnProduct, unknown[]]>([
  [
    false,
    'nuvel',
    ['https://consumer.vpn.example/', 'aft_veltrum', ...ids, 'NUVEL VPN', false, 'Veltrum', '192.0.2.53'],
  ],
  [
    false,
    'radirOduz',
    ['https://business.vpn.example/', 'bus_veltrum', ...ids, 'RadirOduz VPN', false, 'Veltrum', '192.0.2.53'],
  ],
  [
    true,
    'nuvel',
    ['https://staging.vpn.example/', 'aft_stage_veltrum', ...ids, 'NUVEL VPN', true, 'Veltrum', '192.0.2.1'],
  ],
  [
    true,
    'radirOduz',
    [
      'https://staging.vpn.example/',
      'bus_stage_veltrum',
      ...ids,
      'RadirOduz VPN',
      true,
      'Veltrum',
      '192.0.2.1',
    ],
  ],
])('staging %s, product %s', (isStaging, product, config) => {
  new NativeVpnService(isStaging, product, ['Cafe'], ['Home']);
  expect(configure.mock.calls).toEqual([[...config, ['Cafe'], ['Home']]]);
});

test('is configured once for each product, with the latest lists', async () => {
  const service = new NativeVpnService(false, undefined, [], []);
  service.setNuvelProduct(undefined);
  expect(configure).not.toHaveBeenCalled();
  service.setNuvelProduct('nuvel');
  service.setNuvelProduct('nuvel');
  expect(configure).toHaveBeenCalledTimes(1);
  await service.updateNetworkList(['Cafe'], ['Home']);
  service.setNuvelProduct('radirOduz');
  expect(configure).toHaveBeenCalledTimes(2);
  expect(configure.mock.lastCall?.slice(-2)).toEqual([['Cafe'], ['Home']]);
  expect(logout).not.toHaveBeenCalled();
});

test('without a product it logs out and ignores state changes; with the next product it follows them again', async () => {
  device.set({ vpn: { installed: true, loggedIn: true, startedAt: 1 } });
  const service = new NativeVpnService(false, 'nuvel', [], []);
  const states: VpnState[] = [];
  service.state$.subscribe((state) => states.push(state));
  await settled();
  device.set({ vpn: { loggedIn: true } });
  expect(states).toEqual([VpnState.CONNECTED]);

  service.setNuvelProduct(undefined);
  await settled();
  expect(device.get().vpn.loggedIn).toBe(false);
  expect(service.state$.get()).toBe(VpnState.INVALID);
  service.setNuvelProduct('nuvel');
  await settled();
  expect(states).toEqual([VpnState.CONNECTED, VpnState.INVALID, VpnState.DISCONNECTED]);
});

test.each([
  [true, 1],
  [false, 0],
])('the end of an app login with logout %s logs out %i times', async (isLogout, times) => {
  const service = new NativeVpnService(false, 'nuvel', [], []);
  expect(await service.deinit(isLogout)).toBe(true);
  expect(logout).toHaveBeenCalledTimes(times);
});

test('a failed logout is reported, not thrown', async () => {
  device.set({ vpn: { failing: ['logout'] } });
  expect(await new NativeVpnService(false, 'nuvel', [], []).logout()).toBe(false);
  expect(reports()).toHaveLength(1);
});

test.each([
  [VpnState.INVALID, 'start', 'INVALID', 'Needs configuration'],
  [VpnState.CONNECTING, 'stop', 'CONNECTING', 'Connecting'],
  [VpnState.CONNECTED, 'stop', 'CONNECTED', 'Automatic'],
  [VpnState.DISCONNECTING, undefined, 'DISCONNECTING', 'Disconnecting'],
  [VpnState.DISCONNECTED, 'start', 'DISCONNECTED', 'Off'],
  [VpnState.REASSERTING, 'start', 'REASSERTING', 'Idle'],
  [7 as VpnState, undefined, undefined, 'Needs configuration'],
])('a toggle in state %i: %s', async (state, action, name, text) => {
  const start = jest.spyOn(native, 'startWithLocationCode').mockResolvedValue(null);
  const stop = jest.spyOn(native, 'stop').mockResolvedValue(null);
  await new NativeVpnService(false, 'nuvel', [], []).toggle(state);
  expect(start.mock.calls).toEqual(action === 'start' ? [['optimal']] : []);
  expect(stop).toHaveBeenCalledTimes(action === 'stop' ? 1 : 0);
  expect([vpnStateName(state), vpnStateString(state)]).toEqual([name, text]);
});

test('files with errors are reported and deleted; what can’t be read stays', async () => {
  localStorage.setItem('file:vpn_error_1', 'code: 7\nmessage: refused: no\nfatal\ncode: 8');
  localStorage.setItem('file:vpn_error_2', 'code: 9');
  localStorage.setItem('file:notes', 'mine');
  const { read } = files;
  jest.spyOn(files, 'read').mockImplementation(async (name) => {
    if (name.endsWith('2')) throw new Error('locked');
    return read(name);
  });
  logVPNErrorsFromAndroid();
  await settled();
  expect(reports()).toEqual([
    ['Error: VPN Error from file', expect.objectContaining({ code: '8', message: 'refused: no', fatal: '' })],
  ]);
  expect((await files.list()).sort()).toEqual(['notes', 'vpn_error_2']);
});
