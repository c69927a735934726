import { device } from './simulated-phone/device';
import { failRequestsWhileOffline } from './simulated-phone/simulatedOffline';
import type { NetworkInfo, NetworkService } from './types';

let readsName = false;
if (typeof XMLHttpRequest !== 'undefined') failRequestsWhileOffline();

function read(): NetworkInfo {
  const { network: kind, wifiName, permissions } = device.get();
  const offline = kind === 'offline' || (typeof navigator !== 'undefined' && navigator.onLine === false);
  if (offline) return { type: 'none', isConnected: false };
  if (kind === 'cellular') return { type: 'cellular', isConnected: true };
  const tellsName = kind === 'wifi' && readsName && permissions.location === 'granted';
  return {
    type: 'wifi',
    isConnected: true,
    ssid: (tellsName && wifiName) || undefined,
  };
}

export const network: NetworkService = {
  configure({ shouldFetchWiFiSSID }) {
    readsName = shouldFetchWiFiSSID;
  },
  fetch: async () => read(),
  subscribe(listener) {
    let last = '';
    const report = () => {
      const info = read();
      const text = JSON.stringify(info);
      if (text !== last) listener(info);
      last = text;
    };
    // As on a phone, a new listener hears the present state first.
    Promise.resolve().then(report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    const unsubscribe = device.subscribe(report);
    return () => {
      unsubscribe();
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
