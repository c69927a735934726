import { useEffect } from 'react';
import { textClaim } from '@/access/jwt';
import { getNeedsScopeUpdate } from '@/access/scopes';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { logVPNErrorsFromAndroid } from '@/screens/Security/model/vpn/logVPNErrorsFromAndroid';
import { useEndFormerVpnLogin } from '@/screens/Security/model/vpn/useEndFormerVpnLogin';
import { useInitVpnProduct } from '@/screens/Security/model/vpn/useInitVpnProduct';
import { useSyncNetworkLists } from '@/screens/Security/model/vpn/useSyncNetworkLists';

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
