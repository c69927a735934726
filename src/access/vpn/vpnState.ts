import { type VpnService, VpnState } from '@/core/locator/VpnService';
import { getString, type TextKey } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';

const texts: Partial<Record<VpnState, TextKey>> = {
  [VpnState.CONNECTED]: 'nuvel_vpn_status_optimal',
  [VpnState.CONNECTING]: 'nuvel_vpn_status_connecting',
  [VpnState.DISCONNECTING]: 'nuvel_vpn_status_disconnecting',
  [VpnState.DISCONNECTED]: 'nuvel_vpn_status_disconnected',
  [VpnState.REASSERTING]: 'nuvel_vpn_status_idle',
};

export const vpnStateString = (state: VpnState): string =>
  getString(texts[state] ?? 'nuvel_vpn_status_needs_configuration');

/** The name of a state, such as "CONNECTED" for 2. Only developers see it. */
export const vpnStateName = (state: VpnState): string | undefined =>
  Object.entries(VpnState).find(([, value]) => value === state)?.[0];

/** What a press on the switch does to the tunnel; nothing while it goes down. */
export const toggleActions: Readonly<Record<VpnState, 'start' | 'stop' | undefined>> = {
  [VpnState.INVALID]: 'start',
  [VpnState.DISCONNECTED]: 'start',
  [VpnState.REASSERTING]: 'start',
  [VpnState.CONNECTING]: 'stop',
  [VpnState.CONNECTED]: 'stop',
  [VpnState.DISCONNECTING]: undefined,
};

export const useVpnState = (service: VpnService): VpnState => useObservable(service.state$);
