import { useSyncExternalStore } from 'react';
import type { VpnService } from './VpnService';

/** The profile itself tells nobody of its installation, but the tunnel's state changes with it. */
export const useIsVpnInstalled = (vpn: VpnService): boolean =>
  useSyncExternalStore(vpn.state$.subscribe, () => vpn.isProfileInstalled());
