import { secondsInDay } from 'date-fns/constants';
import { useEffect, useEffectEvent } from 'react';
import { useIsAbroad } from '@/access/vpn/useIsAbroad';
import { useVpnState } from '@/access/vpn/vpnState';
import { captureException } from '@/core/captureException';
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
  const [isAbroad, setIsAbroad] = usePreference('isAbroad');
  const checkIsAbroad = useIsAbroad();

  const isNewNetwork = isConnected && !!networkName && networkName !== notice?.networkName;
  const begin = useEffectEvent(() => {
    setNotice({ networkName, expiryTime: secondsNow() + secondsInDay });
    checkIsAbroad()
      .then((answer) => setIsAbroad(answer ?? false))
      .catch(captureException);
  });
  useEffect(() => {
    if (isNewNetwork) begin();
  }, [isNewNetwork]);

  return {
    isVpnNewlyOn: isConnected && (notice?.expiryTime ?? 0) > secondsNow(),
    isAbroad: !!isAbroad,
    onVpnNoticed: () => setNotice((current) => ({ networkName: current?.networkName, expiryTime: 0 })),
  };
}
