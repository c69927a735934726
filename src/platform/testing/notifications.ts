import type { Notification, NotificationResponse } from 'expo-notifications';
import { AppState } from 'react-native';
import { emitter } from '../emitter';
import { changeAppState } from './system';

type Content = { title?: string; body?: string; data?: object };
type Handling = { shouldShowBanner: boolean };

const events = emitter<{ name: string; value: unknown }>();
const emit = (name: string, value: unknown) => events.emit({ name, value });
const withEvents = {
  __expo_module_name__: 'events',
  addListener: (wanted: string, listener: (value: unknown) => void) => ({
    remove: events.subscribe(({ name, value }) => {
      if (name === wanted) listener(value);
    }),
  }),
  emit,
};
const taskEvent = 'task';

let lastResponse: NotificationResponse | null = null;
let task: string | undefined;
let permission = { status: 'granted', canAskAgain: true };
let answer: ((handling: Handling) => void) | undefined;

/** The notifications in the system's tray. */
export const tray: { identifier: string; content: Content; trigger: unknown }[] = [];
export const channels = new Set<string>();
/** Messages for everybody reach the phone once this has settled. */
export const topics = { subscribe: async (_: string) => {} };

export const notificationModules = {
  ExpoTaskManager: { ...withEvents, EVENT_NAME: taskEvent, notifyTaskFinishedAsync: async () => {} },
  ExpoBackgroundNotificationTasksModule: {
    registerTaskAsync: async (name: string) => {
      task = name;
    },
  },
  ExpoBadgeModule: {
    async setBadgeCountAsync(count: number) {
      if (count === 0) tray.length = 0;
      return true;
    },
  },
  ExpoNotificationCategoriesModule: {},
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: {
    setNotificationChannelAsync: async (id: string) => void channels.add(id),
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: async () => permission,
    requestPermissionsAsync: async () => permission,
  },
  ExpoNotificationPresenter: {
    async dismissAllNotificationsAsync() {
      tray.length = 0;
    },
  },
  ExpoNotificationScheduler: {
    async scheduleNotificationAsync(identifier: string, content: Content, trigger: unknown) {
      const request = { identifier, content, trigger };
      if (AppState.currentState !== 'active' || (await isWantedByApp(request))) tray.push(request);
      return identifier;
    },
  },
  ExpoNotificationsEmitter: {
    ...withEvents,
    getLastNotificationResponse: () => lastResponse,
    clearLastNotificationResponse: () => {
      lastResponse = null;
    },
  },
  ExpoNotificationsHandlerModule: {
    ...withEvents,
    handleNotificationAsync: async (_: string, handling: Handling) => answer?.(handling),
  },
  ExpoPushTokenManager: {
    ...withEvents,
    getDevicePushTokenAsync: async () => 'token',
    unregisterForNotificationsAsync: async () => {},
  },
  ExpoTopicSubscriptionModule: { subscribeToTopicAsync: (topic: string) => topics.subscribe(topic) },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
};

/** While the app is open, the system asks it whether to show a notification. */
const isWantedByApp = (request: object) =>
  new Promise<boolean>((resolve) => {
    answer = ({ shouldShowBanner }) => resolve(shouldShowBanner);
    emit('onHandleNotification', { id: '1', notification: { date: 1000, request } });
    setTimeout(resolve, 100, false);
  });

/** What the system says of the permission. */
export const setPermission = (said: typeof permission) => {
  permission = said;
};

/** A message arrives while the app isn't open. */
export function receiveInBackground(data: object): void {
  changeAppState('background');
  emit(taskEvent, { data, executionInfo: { eventId: '1', taskName: task } });
}

/** The user taps a notification, which opens the app or starts it. */
export function tap(request: object): void {
  changeAppState('active');
  const notification = { date: 1000, request } as Notification;
  lastResponse = { actionIdentifier: 'default', notification };
  emit('onDidReceiveNotificationResponse', lastResponse);
}
