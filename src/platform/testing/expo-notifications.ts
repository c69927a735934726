import type { Notification, NotificationRequestInput, NotificationResponse } from 'expo-notifications';
import { emitter } from '../emitter';
import { runTask } from './expo-task-manager';

type Listener<Value> = (value: Value) => void;
const received = emitter<Notification>();
const tapped = emitter<NotificationResponse>();
let lastResponse: NotificationResponse | null = null;
let task: string | undefined;
let permission = { status: 'granted', canAskAgain: true };

export const AndroidImportance = { HIGH: 6, DEFAULT: 5 };
export const getPermissionsAsync = async () => permission;
export const requestPermissionsAsync = getPermissionsAsync;
export const getDevicePushTokenAsync = async () => ({ type: 'android', data: 'token' });
export const subscribeToTopicAsync = async () => {};
export const addPushTokenListener = () => ({ remove() {} });
export const setNotificationHandler = () => {};
export const setNotificationChannelAsync = async () => {};
export const setBadgeCountAsync = async () => {};
export const registerTaskAsync = async (name: string) => {
  task = name;
};
export const addNotificationReceivedListener = (listener: Listener<Notification>) => ({
  remove: received.subscribe(listener),
});
export const addNotificationResponseReceivedListener = (listener: Listener<NotificationResponse>) => ({
  remove: tapped.subscribe(listener),
});
export const getLastNotificationResponse = () => lastResponse;
export const clearLastNotificationResponse = () => {
  lastResponse = null;
};

/** What the app had the system display. */
export const displayed: NotificationRequestInput[] = [];
export const scheduleNotificationAsync = async (request: NotificationRequestInput) => {
  displayed.push(request);
};

/** What the system says of the permission. */
export const setPermission = (said: typeof permission) => {
  permission = said;
};

/** A message arrives while the app isn't open. */
export const receiveInBackground = (message: object) => task && runTask(task, message);

/** The user taps a notification, which opens the app or starts it. */
export function tap(request: object) {
  const notification = { date: 1000, request } as Notification;
  lastResponse = { actionIdentifier: 'default', notification };
  tapped.emit(lastResponse);
}
