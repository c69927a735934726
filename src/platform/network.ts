import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { NetworkInfo, NetworkService } from './types';

const types: Record<string, NetworkInfo['type']> = {
  wifi: 'wifi',
  cellular: 'cellular',
  ethernet: 'ethernet',
  vpn: 'vpn',
  none: 'none',
  unknown: 'unknown',
};

const toInfo = (state: NetInfoState): NetworkInfo => ({
  type: types[state.type] ?? 'other',
  isConnected: state.isConnected ?? false,
  ssid: (state.type === 'wifi' && state.details.ssid) || undefined,
});

export const network: NetworkService = {
  configure: NetInfo.configure,
  fetch: async () => toInfo(await NetInfo.refresh()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toInfo(state))),
};
