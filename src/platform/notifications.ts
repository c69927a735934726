import type { Notification, NotificationPermissionsStatus } from 'expo-notifications';
import { keyValueStore } from './keyValueStore';
import { messageChannel } from './messageChannel';
import { isPush } from './pushNotification';
import { subscribeWhenLoaded } from './subscribeWhenLoaded';
import type { LocalNotification, NotificationSettings, Notifications } from './types';

const load = () => import('expo-notifications');

const askedKey = 'askedForNotifications';

/** Android calls notifications refused also before it has asked. */
async function toSettings({
  status,
  canAskAgain,
}: NotificationPermissionsStatus): Promise<NotificationSettings> {
  if (status === 'granted') return { authorizationStatus: 'authorized' };
  const isRefused = status === 'denied' && (!canAskAgain || (await keyValueStore.getItem(askedKey)) !== null);
  return { authorizationStatus: isRefused ? 'denied' : 'notDetermined' };
}

const toLocal = ({ request }: Notification): LocalNotification => ({
  id: request.identifier,
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: request.content.data as LocalNotification['data'],
});

const listen = (report: (type: 'delivered' | 'press', notification: LocalNotification) => void) =>
  subscribeWhenLoaded(async () => {
    const { addNotificationReceivedListener, addNotificationResponseReceivedListener } = await load();
    const delivered = addNotificationReceivedListener((notification) => {
      if (!isPush(notification)) report('delivered', toLocal(notification));
    });
    const pressed = addNotificationResponseReceivedListener(({ notification }) => {
      if (!isPush(notification)) report('press', toLocal(notification));
    });
    return () => {
      delivered.remove();
      pressed.remove();
    };
  });

export const notifications: Notifications = {
  getSettings: async () => toSettings(await (await load()).getPermissionsAsync()),
  async requestPermission({ alert, badge, sound, provisional }) {
    const { requestPermissionsAsync } = await load();
    const ios = { allowAlert: alert, allowBadge: badge, allowSound: sound, allowProvisional: provisional };
    const answer = await requestPermissionsAsync({ ios });
    await keyValueStore.setItem(askedKey, 'true');
    return toSettings(answer);
  },
  async createChannel({ id, name, description, importance }) {
    const { AndroidImportance, setNotificationChannelAsync, setNotificationHandler } = await load();
    // The system shows nothing of its own accord while the app is open.
    setNotificationHandler({
      async handleNotification(notification) {
        const isOwn = !isPush(notification);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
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
      trigger: { channelId: messageChannel },
    });
  },
  // The number on the icon is that of the notifications in the tray. The app only sets 0, which would throw them away.
  setBadgeCount() {},
  removeAll: async () => (await load()).dismissAllNotificationsAsync(),
  onForegroundEvent: (listener) => listen((type, notification) => listener({ type, notification })),
  // The package reports presses in the background when the app is open again, to the same listeners.
  onBackgroundEvent() {},
};
