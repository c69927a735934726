import { act, renderHook, waitFor } from '@testing-library/react';
import { device } from '@/platform/device';
import { NullVpnService } from './locator/VpnService';
import { connectionType$, networkState$, useInitializeNetworkState } from './networkState';
import { NullPermissionsService } from './permissions/PermissionsService';

test('follows the network, and names the Wi-Fi only for an installed profile and a granted location', async () => {
  device.reset();
  device.set({ permissions: { location: 'granted' }, wifiName: 'Hytta' });
  const vpn = Object.assign(new NullVpnService(), { isProfileInstalled: () => true });
  const permissions = new NullPermissionsService();
  const { unmount } = renderHook(() => useInitializeNetworkState(vpn, permissions));
  await waitFor(() => expect(networkState$.get()).toEqual({ isConnected: true, isNotOnWifi: false }));

  act(() => permissions.locationPermissionStatus$.set('granted'));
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
