import { useEffect } from 'react';
import { textClaim } from '@/access/jwt';
import { getNeedsScopeUpdate } from '@/access/scopes';
import { logVPNErrorsFromAndroid } from '@/access/vpn/logVPNErrorsFromAndroid';
import { useEndFormerVpnLogin } from '@/access/vpn/useEndFormerVpnLogin';
import { useSyncNetworkLists } from '@/access/vpn/useSyncNetworkLists';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { useInitVpnProduct } from '@/screens/Security/model/products/useInitVpnProduct';

/** Keeps the device's VPN in line with who is logged in and what they hold. */
export function useVpn(): void {
  const [auth] = usePreference('auth');
  const [authScopesInfo] = usePreference('authScopesInfo');
  const isAuthenticated = !!auth && !getNeedsScopeUpdate(authScopesInfo);
  useEffect(logVPNErrorsFromAndroid, []);
  useEndFormerVpnLogin(textClaim(auth?.idToken, 'sub'));
  useSyncNetworkLists();
  useInitVpnProduct(isAuthenticated ? remoteNumber('vpnProductId') : undefined);
}
