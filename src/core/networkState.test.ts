import { act, renderHook, waitFor } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { NullVpnService, VpnState } from './locator/VpnService';
import { connectionType$, networkState$, useInitializeNetworkState } from './networkState';
import { NullPermissionsService } from './permissions/PermissionsService';

test('follows the network, and names the Wi-Fi only for an installed profile and a granted location', async () => {
  device.reset();
  device.set({ permissions: { location: 'granted' }, wifiName: 'Hytta' });
  let isInstalled = false;
  const vpn = Object.assign(new NullVpnService(), { isProfileInstalled: () => isInstalled });
  const permissions = new NullPermissionsService();
  const { unmount } = renderHook(() => useInitializeNetworkState(vpn, permissions));
  await waitFor(() => expect(networkState$.get()).toEqual({ isConnected: true, isNotOnWifi: false }));

  await act(async () => permissions.locationPermissionStatus$.set('granted'));
  expect(networkState$.get().networkName).toBeUndefined();
  isInstalled = true;
  act(() => vpn.state$.set(VpnState.DISCONNECTED));
  await waitFor(() => expect(networkState$.get().networkName).toBe('Hytta'));

  const listener = jest.fn();
  networkState$.subscribe(listener);
  device.set({ network: 'cellular' });
  device.set({ badge: 2 });
  expect(networkState$.get()).toEqual({ isConnected: true, isNotOnWifi: true });
  expect(listener).toHaveBeenCalledTimes(1);

  device.set({ network: 'offline' });
  expect([networkState$.get().isConnected, connectionType$.get()]).toEqual([false, 'none']);
  unmount();
  device.set({ network: 'wifi' });
  expect(connectionType$.get()).toBe('none');
});
