import { useSyncExternalStore } from 'react';
import { browserStore } from '../browserStore';
import { emitter } from '../emitter';
import { localTexts } from '../localTexts';
import type { DeviceContact, PermissionStatus, Unsubscribe, VpnOperation } from '../types';

/** What the browser can't do itself: the phone page, the app and all tests read and set this one record. */
export interface DeviceState {
  /** `hiddenWifi` is a Wi-Fi whose name the system doesn't tell. */
  network: 'wifi' | 'hiddenWifi' | 'cellular' | 'offline';
  wifiName: string;
  permissions: { contacts: PermissionStatus; location: PermissionStatus; notifications: PermissionStatus };
  /** How the user answers when the app asks for a permission; `ask` shows the question. */
  permissionAnswer: 'ask' | 'granted' | 'denied';
  contacts: DeviceContact[];
  /** URL schemes of other apps that can be opened, such as "vipps". */
  installedApps: string[];
  esim: { supported: boolean; outcome: 'installed' | 'cancelled' | 'failed' };
  /** `countryCode` is an ISO code such as "NO"; empty at sea. */
  position: { latitude: number; longitude: number; countryCode: string };
  /** System language as a tag, such as "nb-NO". */
  language: string;
  colorScheme: 'light' | 'dark';
  fontScale: number;
  /** Milliseconds that the app's clock is ahead of the real one. */
  clockOffset: number;
  /** `startedAt` is the tunnel's start in ms, 0 when it is down; operations named in `failing` fail. */
  vpn: { installed: boolean; loggedIn: boolean; startedAt: number; failing: VpnOperation[] };
  /** Whether a newer version of the app waits. */
  update: 'none' | 'waiting' | 'failing';
  /** Number on the app's icon. */
  badge: number;
}

export type DevicePatch = { [Key in keyof DeviceState]?: Patch<DeviceState[Key]> };
type Patch<Value> = Value extends unknown[] ? Value : Value extends object ? Partial<Value> : Value;

/** How the services of the local operator know the simulated phone. */
export const simulatedDeviceId = 'simulated-phone';

export const initialDevice: DeviceState = {
  network: 'wifi',
  wifiName: 'Hjemme',
  permissions: { contacts: 'undetermined', location: 'undetermined', notifications: 'undetermined' },
  permissionAnswer: 'ask',
  contacts: [
    person('Kari', 'Nordmann', '+47 900 00 001'),
    person('Ola', 'Nordmann', '900 00 002'),
    person('Ingrid', 'Berg', '+4790000003'),
    // Her number is among the calls of the local operator's customers.
    person('Live', 'Strand', '420 01 187'),
  ],
  installedApps: ['vipps', 'tel', 'sms', 'mailto'],
  esim: { supported: true, outcome: 'installed' },
  position: { latitude: 59.9139, longitude: 10.7522, countryCode: 'NO' },
  language: 'nb-NO',
  colorScheme: 'light',
  fontScale: 1,
  clockOffset: 0,
  vpn: { installed: false, loggedIn: false, startedAt: 0, failing: [] },
  update: 'none',
  badge: 0,
};

function person(firstName: string, lastName: string, phoneNumber: string): DeviceContact {
  const name = `${firstName} ${lastName}`;
  return { name, firstName, lastName, phoneNumbers: [phoneNumber] };
}

const changes = emitter();
const storage = browserStore('localStorage');
const texts = localTexts('', storage);
let parsed = { text: '{}', state: initialDevice };

function merge(state: DeviceState, patch: unknown): DeviceState {
  const merged: Record<string, unknown> = { ...state };
  for (const [key, value] of Object.entries(patch ?? {})) {
    const before = merged[key];
    const isGroup = isRecord(before) && isRecord(value);
    merged[key] = isGroup ? { ...before, ...value } : value;
  }
  return merged as unknown as DeviceState;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parse(text: string): DeviceState {
  try {
    return merge(initialDevice, JSON.parse(text));
  } catch {
    return initialDevice;
  }
}

function write(text: string) {
  texts.set('device', text);
  // The browser tells every document of a change except the one that made it.
  changes.emit();
}

const onStorage = (event: StorageEvent) => {
  if (event.key === 'device' || event.key === null) changes.emit();
};

export const device = {
  /** The same object until something changes. */
  get(): DeviceState {
    const text = texts.get('device') ?? '{}';
    if (text !== parsed.text) parsed = { text, state: parse(text) };
    return parsed.state;
  },
  /** Groups such as `permissions` may be given in part. */
  set(patch: DevicePatch) {
    write(JSON.stringify(merge(device.get(), patch)));
  },
  reset() {
    write('{}');
  },
  subscribe(listener: () => void): Unsubscribe {
    if (!changes.hasListeners() && storage) window.addEventListener('storage', onStorage);
    const unsubscribe = changes.subscribe(listener);
    return () => {
      unsubscribe();
      if (!changes.hasListeners() && storage) window.removeEventListener('storage', onStorage);
    };
  },
};

export const useDevice = () => useSyncExternalStore(device.subscribe, device.get, device.get);
