import { useEffect } from 'react';
import { useVpnService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';

/** After a login the customer's own lists arrive late: automatic VPN must hold for them too, not only for the screens. */
export function useSyncNetworkLists(): void {
  const service = useVpnService();
  const [untrusted] = usePreference('untrustedNetworkList');
  const [trusted] = usePreference('trustedNetworksList');
  useEffect(() => service.syncNetworkLists(untrusted, trusted), [service, untrusted, trusted]);
}
