import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import { fromRemoteMessage, isPush, toDeliveredMessage } from './pushNotification';
import { subscribeWhenLoaded } from './subscribeWhenLoaded';
import type { DeliveredMessage, Messaging } from './types';

const load = () => import('expo-notifications');
const backgroundTask = 'push messages';
let isRegistered = false;
let onBackground: ((message: DeliveredMessage) => Promise<void>) | undefined;

// Defined at once: a message may start the app in the background, and then needs the task immediately. While the app is
// open, the listeners below get the message as well.
defineTask<Parameters<typeof fromRemoteMessage>[0]>(backgroundTask, async ({ data }) => {
  if (AppState.currentState !== 'active') await onBackground?.(fromRemoteMessage(data));
});

export const messaging: Messaging = {
  isDeviceRegistered: () => isRegistered,
  async registerDevice() {
    const { getDevicePushTokenAsync, registerTaskAsync } = await load();
    await getDevicePushTokenAsync();
    await registerTaskAsync(backgroundTask);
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
    subscribeWhenLoaded(async () => {
      const subscription = (await load()).addPushTokenListener(({ data }) => listener(String(data)));
      return () => subscription.remove();
    }),
  onMessage: (listener) =>
    subscribeWhenLoaded(async () => {
      const subscription = (await load()).addNotificationReceivedListener((notification) => {
        if (isPush(notification)) listener(toDeliveredMessage(notification));
      });
      return () => subscription.remove();
    }),
  onNotificationOpenedApp: (listener) =>
    subscribeWhenLoaded(async () => {
      const { addNotificationResponseReceivedListener, clearLastNotificationResponse } = await load();
      const subscription = addNotificationResponseReceivedListener(({ notification }) => {
        // Cleared, because the screens start again after a log-out and would handle the same tap once more.
        clearLastNotificationResponse();
        if (isPush(notification)) listener(toDeliveredMessage(notification));
      });
      return () => subscription.remove();
    }),
  async getInitialNotification() {
    const { getLastNotificationResponse, clearLastNotificationResponse } = await load();
    const response = getLastNotificationResponse();
    if (!response) return null;
    clearLastNotificationResponse();
    return toDeliveredMessage(response.notification);
  },
  setBackgroundMessageHandler(handler) {
    onBackground = handler;
  },
};
