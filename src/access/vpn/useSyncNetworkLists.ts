import { useEffect } from 'react';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';

/** Keeps the VPN service's lists of networks up to date: the customer's saved lists arrive some time after the login. */
export function useSyncNetworkLists(): void {
  const service = useVpnService();
  const [untrusted] = usePreference('untrustedNetworkList');
  const [trusted] = usePreference('trustedNetworksList');
  useEffect(() => service.syncNetworkLists(untrusted, trusted), [service, untrusted, trusted]);
}
