import { emitter } from './emitter';
import { randomUuid } from './hash';
import { recorder } from './recorder';
import { askPermission } from './simulated-phone/askPermission';
import { device } from './simulated-phone/device';
import { removeNotificationBanners, showNotificationBanner } from './simulated-phone/notificationBanner';
import { simulatedAppState } from './simulated-phone/simulatedAppState';
import type { AuthorizationStatus, NotificationEvent, Notifications, PermissionStatus } from './types';

const statuses: Record<PermissionStatus, AuthorizationStatus> = {
  undetermined: 'notDetermined',
  denied: 'denied',
  granted: 'authorized',
};
const foreground = emitter<NotificationEvent>();
let onBackground: ((event: NotificationEvent) => Promise<void>) | undefined;

function report(event: NotificationEvent) {
  if (simulatedAppState.current() === 'active') foreground.emit(event);
  else onBackground?.(event).catch((error) => console.warn('A notification was not handled:', error));
}

export const notifications: Notifications = {
  getSettings: async () => ({ authorizationStatus: statuses[device.get().permissions.notifications] }),
  requestPermission: async () => ({ authorizationStatus: statuses[await askPermission('notifications')] }),
  async createChannel(channel) {
    recorder.record('notifications', 'createChannel', channel);
  },
  async display(options) {
    recorder.record('notifications', 'display', options);
    if (device.get().permissions.notifications !== 'granted') return;
    const { id, title, body, data } = options;
    const notification = { id: id ?? randomUuid(), title, body, data };
    showNotificationBanner({
      title,
      body,
      onPress() {
        report({ type: 'press', notification });
        simulatedAppState.setInBackground(false);
      },
      onDismiss: () => report({ type: 'dismissed', notification }),
    });
    report({ type: 'delivered', notification });
  },
  setBadgeCount: (badge) => device.set({ badge }),
  removeAll: async () => removeNotificationBanners(),
  onForegroundEvent: foreground.subscribe,
  onBackgroundEvent(listener) {
    onBackground = listener;
  },
};
