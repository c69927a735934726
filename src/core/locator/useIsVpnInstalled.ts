import { useSyncExternalStore } from 'react';
import type { VpnService } from './VpnService';

/** There is no event for the installation of the profile, but it changes the tunnel's state. */
export const useIsVpnInstalled = (vpn: VpnService): boolean =>
  useSyncExternalStore(vpn.state$.subscribe, () => vpn.isProfileInstalled());
