import type { Notification } from 'expo-notifications';
import { AppState } from 'react-native';
import { later } from './later';
import type { Messaging, PushMessage } from './types';

const load = () => import('expo-notifications');
let isRegistered = false;
let onBackground: ((message: PushMessage) => Promise<void>) | undefined;

/** Nothing for notifications that the app displayed itself. */
function toMessage({ request }: Notification): PushMessage | undefined {
  const { trigger, content, identifier } = request;
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const remote = 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;
  const shown = remote ? remote.notification : content;
  return {
    messageId: remote?.messageId ?? identifier,
    notification: shown ? { title: shown.title ?? undefined, body: shown.body ?? undefined } : undefined,
    data: remote?.data ?? (content.data as PushMessage['data']),
    sentTime: remote?.sentTime,
  };
}

export const messaging: Messaging = {
  isDeviceRegistered: () => isRegistered,
  async registerDevice() {
    await (await load()).getDevicePushTokenAsync();
    isRegistered = true;
  },
  async subscribeToTopic(topic) {
    await (await load()).subscribeToTopicAsync(topic);
  },
  getToken: async () => String((await (await load()).getDevicePushTokenAsync()).data),
  async deleteToken() {
    await (await load()).unregisterForNotificationsAsync();
    isRegistered = false;
  },
  onTokenRefresh: (listener) =>
    later(async () => {
      const subscription = (await load()).addPushTokenListener(({ data }) => listener(String(data)));
      return () => subscription.remove();
    }),
  onMessage: (listener) =>
    later(async () => {
      const subscription = (await load()).addNotificationReceivedListener((notification) => {
        const message = toMessage(notification);
        if (!message) return;
        if (AppState.currentState === 'active' || !onBackground) listener(message);
        else onBackground(message).catch((error) => console.warn('A push message was not handled:', error));
      });
      return () => subscription.remove();
    }),
  onNotificationOpenedApp: (listener) =>
    later(async () => {
      const { addNotificationResponseReceivedListener, clearLastNotificationResponse } = await load();
      const subscription = addNotificationResponseReceivedListener(({ notification }) => {
        const message = toMessage(notification);
        if (!message) return;
        // A log-out starts the app's screens anew, and they would take it for the tap that started them.
        clearLastNotificationResponse();
        listener(message);
      });
      return () => subscription.remove();
    }),
  async getInitialNotification() {
    const { getLastNotificationResponse, clearLastNotificationResponse } = await load();
    const response = getLastNotificationResponse();
    if (!response) return null;
    clearLastNotificationResponse();
    return toMessage(response.notification) ?? null;
  },
  setBackgroundMessageHandler(handler) {
    onBackground = handler;
  },
};
