import { useEffect, useEffectEvent } from 'react';
import { useStartVpnNotice } from '@/access/vpn/useStartVpnNotice';
import { useVpnState } from '@/access/vpn/vpnState';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { VpnState } from '@/core/locator/VpnService';
import { useNetworkState } from '@/core/networkState';
import { usePreference } from '@/core/preferences/usePreference';
import { secondsNow } from '@/platform/clock';

/** Whether to tell that the VPN is on: for a day on each new network, or until the customer dismisses it. */
export function useVpnConnectedNotice() {
  const isConnected = useVpnState(useVpnService()) === VpnState.CONNECTED;
  const { networkName } = useNetworkState();
  const [notice, setNotice] = usePreference('nuvelVpnConnectedCardExpiryTime');
  const [isAbroad] = usePreference('isAbroad');
  const startNotice = useStartVpnNotice();

  const isNewNetwork = isConnected && !!networkName && networkName !== notice?.networkName;
  const begin = useEffectEvent(() => startNotice(networkName));
  useEffect(() => {
    if (isNewNetwork) begin();
  }, [isNewNetwork]);

  return {
    isVpnNewlyOn: isConnected && (notice?.expiryTime ?? 0) > secondsNow(),
    isAbroad: !!isAbroad,
    onVpnNoticed: () => setNotice((current) => ({ networkName: current?.networkName, expiryTime: 0 })),
  };
}
