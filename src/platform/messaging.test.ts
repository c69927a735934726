import type { PhoneEvent } from './simulated-phone/phoneEvents';

const message = {
  messageId: '1',
  notification: { title: 'New invoice' },
  data: { url: 'dozezizuvar://faktura' },
};
const listeners = new Set<(event: { data: PhoneEvent }) => void>();
const send = (data: PhoneEvent) => {
  for (const listener of [...listeners]) listener({ data });
};

async function start() {
  Object.assign(window, {
    BroadcastChannel: class {
      addEventListener = (_type: string, listener: (event: { data: PhoneEvent }) => void) =>
        listeners.add(listener);
    },
  });
  const { device } = await import('./simulated-phone/device');
  const { messaging } = await import('./messaging');
  const { appStateService } = await import('./appState');
  device.set({ permissions: { notifications: 'granted' } });
  const heard = { open: jest.fn(), background: jest.fn(async () => {}), tapped: jest.fn() };
  messaging.onMessage(heard.open);
  messaging.setBackgroundMessageHandler(heard.background);
  messaging.onNotificationOpenedApp(heard.tapped);
  return { heard, device, appStateService };
}

test('a push message reaches the app by the state it is in', async () => {
  const { heard, device, appStateService } = await start();
  const banner = () => document.querySelector<HTMLElement>('[role=status] button');

  send({ type: 'push', message, appState: 'open' });
  expect(heard.open).toHaveBeenCalledWith(message);
  expect(banner()).toBeNull();

  send({ type: 'push', message, appState: 'background' });
  expect(heard.background).toHaveBeenCalledWith(message);
  expect(appStateService.current()).toBe('background');
  expect(heard.tapped).not.toHaveBeenCalled();
  banner()?.click();
  expect(heard.tapped).toHaveBeenCalledWith(message);
  expect(appStateService.current()).toBe('active');

  device.set({ permissions: { notifications: 'denied' } });
  send({ type: 'push', message, appState: 'background' });
  expect(heard.background).toHaveBeenCalledTimes(2);
  expect(banner()).toBeNull();
});
