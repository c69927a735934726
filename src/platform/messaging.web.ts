import { emitter } from './emitter';
import { randomUuid } from './hash';
import { localTexts } from './localTexts';
import { recorder } from './recorder';
import { device } from './simulated-phone/device';
import { showNotificationBanner } from './simulated-phone/notificationBanner';
import { onPhoneEvent } from './simulated-phone/phoneEvents';
import { simulatedAppState } from './simulated-phone/simulatedAppState';
import type { DeliveredMessage, Messaging } from './types';

const texts = localTexts('push:');
const launchKey = 'launchMessage';
const messages = emitter<DeliveredMessage>();
const opened = emitter<DeliveredMessage>();
const tokens = emitter<string>();
let onBackground: ((message: DeliveredMessage) => Promise<void>) | undefined;
let isRegistered = false;

/** The system shows a message that has something to show; a tap on it opens the app. */
function showBySystem(message: DeliveredMessage, onPress: () => void) {
  const { notification } = message;
  if (!notification || device.get().permissions.notifications !== 'granted') return;
  showNotificationBanner({ ...notification, onPress });
}

onPhoneEvent((event) => {
  if (event.type !== 'push') return;
  const { message, appState } = event;
  recorder.record('messaging', 'receive', message, appState);
  if (appState === 'open') return messages.emit(message);
  simulatedAppState.setInBackground(true);
  onBackground?.(message).catch((error) => console.warn('A push message was not handled:', error));
  showBySystem(message, () => {
    if (appState === 'closed') {
      texts.set(launchKey, JSON.stringify(message));
      window.location.assign('/');
      return;
    }
    simulatedAppState.setInBackground(false);
    opened.emit(message);
  });
});

export const messaging: Messaging = {
  isDeviceRegistered: () => isRegistered,
  async registerDevice() {
    isRegistered = true;
  },
  async subscribeToTopic(topic) {
    recorder.record('messaging', 'subscribeToTopic', topic);
  },
  async getToken() {
    const token = texts.get('token') ?? `local-${randomUuid()}`;
    texts.set('token', token);
    return token;
  },
  async deleteToken() {
    texts.remove('token');
    isRegistered = false;
  },
  onTokenRefresh: tokens.subscribe,
  onMessage: messages.subscribe,
  onNotificationOpenedApp: opened.subscribe,
  async getInitialNotification() {
    const text = texts.get(launchKey);
    texts.remove(launchKey);
    return text ? JSON.parse(text) : null;
  },
  setBackgroundMessageHandler(handler) {
    onBackground = handler;
  },
};
