import { onlineManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useIsVpnInstalled } from '@/core/locator/useIsVpnInstalled';
import type { VpnService } from '@/core/locator/VpnService';
import type { PermissionsService } from '@/core/permissions/PermissionsService';
import { useLocationPermissionStatus } from '@/core/permissions/usePermissionStatus';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { network } from '@/platform/network';
import type { NetworkInfo } from '@/platform/types';

export interface NetworkState {
  isConnected: boolean;
  /** Name of the Wi-Fi, while on one whose name is known. */
  networkName?: string;
  isNotOnWifi: boolean;
}

export const networkState$ = valueHolder<NetworkState>({ isConnected: false, isNotOnWifi: false });
/** "unknown" until the first report, "none" without a connection. */
export const connectionType$ = valueHolder<NetworkInfo['type']>('unknown');

function handleReport({ type, isConnected, ssid }: NetworkInfo): void {
  const isOnWifi = type === 'wifi';
  const next: NetworkState = {
    isConnected: isConnected ?? false,
    isNotOnWifi: !isOnWifi,
    ...(isOnWifi && ssid && { networkName: ssid }),
  };
  const current = networkState$.get();
  const isSame =
    next.isConnected === current.isConnected &&
    next.isNotOnWifi === current.isNotOnWifi &&
    next.networkName === current.networkName;
  if (!isSame) networkState$.set(next);
  connectionType$.set(type);
  // Paused retries and writes go on once there is a network again.
  onlineManager.setOnline(type !== 'none');
}

const refresh = async () => handleReport(await network.fetch());

export const useNetworkState = () => ({ ...useObservable(networkState$), refresh });

/** Keeps `networkState$` up to date. The Wi-Fi's name is read only for an installed VPN profile. */
export function useInitializeNetworkState(vpn: VpnService, permissions: PermissionsService): void {
  const hasProfile = useIsVpnInstalled(vpn);
  const isLocationGranted = useLocationPermissionStatus(permissions) === 'granted';
  useEffect(() => {
    network.configure({ shouldFetchWiFiSSID: hasProfile && isLocationGranted });
    void refresh();
    return network.subscribe(handleReport);
  }, [hasProfile, isLocationGranted]);
}
