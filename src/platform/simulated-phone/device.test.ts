import { device, initialDevice } from './device';

beforeEach(() => device.reset());

test('groups may be set in part, lists are replaced', () => {
  device.set({ permissions: { contacts: 'granted' }, installedApps: ['tel'] });
  device.set({ vpn: { failing: ['stop'] } });
  expect(device.get()).toEqual({
    ...initialDevice,
    permissions: { ...initialDevice.permissions, contacts: 'granted' },
    installedApps: ['tel'],
    vpn: { ...initialDevice.vpn, failing: ['stop'] },
  });
});

test('a record set from outside counts at once, an unreadable one as untouched', () => {
  localStorage.setItem('device', '{"network":"offline","esim":{"supported":false}}');
  expect(device.get()).toMatchObject({
    network: 'offline',
    language: 'nb-NO',
    esim: { outcome: 'installed' },
  });
  localStorage.setItem('device', '{');
  expect(device.get()).toEqual(initialDevice);
});

test('listeners hear of changes here and in other documents, until they leave', () => {
  const listener = jest.fn();
  const unsubscribe = device.subscribe(listener);
  device.set({ fontScale: 2 });
  window.dispatchEvent(new StorageEvent('storage', { key: 'device' }));
  window.dispatchEvent(new StorageEvent('storage', { key: 'other' }));
  expect(listener).toHaveBeenCalledTimes(2);
  unsubscribe();
  device.reset();
  expect(listener).toHaveBeenCalledTimes(2);
});
