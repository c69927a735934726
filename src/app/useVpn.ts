import { useEffect } from 'react';
import { useIsAuthenticated } from '@/access/isAuthenticated';
import { customerOf } from '@/access/jwt';
import { logVPNErrorsFromAndroid } from '@/access/vpn/logVPNErrorsFromAndroid';
import { useEndFormerVpnLogin } from '@/access/vpn/useEndFormerVpnLogin';
import { useSyncNetworkLists } from '@/access/vpn/useSyncNetworkLists';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { useInitVpnProduct } from '@/screens/security/model/products/useInitVpnProduct';

/** Keeps the device's VPN in line with who is logged in and what they hold. */
export function useVpn(): void {
  const [auth] = usePreference('auth');
  useEffect(logVPNErrorsFromAndroid, []);
  useEndFormerVpnLogin(customerOf(auth));
  useSyncNetworkLists();
  useInitVpnProduct(useIsAuthenticated() ? remoteNumber('vpnProductId') : undefined);
}
