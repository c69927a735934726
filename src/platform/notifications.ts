import type { Notification, NotificationPermissionsStatus } from 'expo-notifications';
import { later } from './later';
import type { AuthorizationStatus, LocalNotification, Notifications } from './types';

const load = () => import('expo-notifications');

const toSettings = ({ granted, status }: NotificationPermissionsStatus) => {
  const authorizationStatus: AuthorizationStatus = granted
    ? 'authorized'
    : status === 'denied'
      ? 'denied'
      : 'notDetermined';
  return { authorizationStatus };
};

/** Push messages come through the messaging service; here only what the app itself displays counts. */
const isLocal = ({ request }: Notification) =>
  !(request.trigger && 'type' in request.trigger && request.trigger.type === 'push');

const toLocal = ({ request }: Notification): LocalNotification => ({
  id: request.identifier,
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: request.content.data as LocalNotification['data'],
});

const listen = (report: (type: 'delivered' | 'press', notification: LocalNotification) => void) =>
  later(async () => {
    const { addNotificationReceivedListener, addNotificationResponseReceivedListener } = await load();
    const delivered = addNotificationReceivedListener((notification) => {
      if (isLocal(notification)) report('delivered', toLocal(notification));
    });
    const pressed = addNotificationResponseReceivedListener(({ notification }) => {
      if (isLocal(notification)) report('press', toLocal(notification));
    });
    return () => {
      delivered.remove();
      pressed.remove();
    };
  });

let channelId: string | undefined;

export const notifications: Notifications = {
  getSettings: async () => toSettings(await (await load()).getPermissionsAsync()),
  async requestPermission({ alert, badge, sound, provisional }) {
    const { requestPermissionsAsync } = await load();
    const ios = { allowAlert: alert, allowBadge: badge, allowSound: sound, allowProvisional: provisional };
    return toSettings(await requestPermissionsAsync({ ios }));
  },
  async createChannel({ id, name, description, importance }) {
    const { AndroidImportance, setNotificationChannelAsync, setNotificationHandler } = await load();
    channelId = id;
    // The system shows nothing of its own accord while the app is open.
    setNotificationHandler({
      handleNotification: async (notification) => ({
        shouldShowBanner: isLocal(notification),
        shouldShowList: isLocal(notification),
        shouldPlaySound: isLocal(notification),
        shouldSetBadge: false,
      }),
    });
    await setNotificationChannelAsync(id, {
      name,
      description,
      importance: importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
    });
  },
  async display({ id, title, body, data }) {
    const { scheduleNotificationAsync } = await load();
    await scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data },
      trigger: channelId ? { channelId } : null,
    });
  },
  setBadgeCount(count) {
    load()
      .then(({ setBadgeCountAsync }) => setBadgeCountAsync(count))
      .catch((error) => console.warn('The badge was not set:', error));
  },
  onForegroundEvent: (listener) => listen((type, notification) => listener({ type, notification })),
  // The package reports presses in the background when the app is open again, to the same listeners.
  onBackgroundEvent() {},
};
