import { invalidateAll } from '@/core/cache/freshness';
import { captureException } from '@/core/captureException';
import { toError } from '@/core/errors';
import { appStateService } from '@/platform/appState';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';
import type { DeliveredMessage, LocalNotification } from '@/platform/types';
import { addMessage } from './messageStore';
import { getDisplayOptions, readFlag } from './pushData';

/** The system itself shows what has a notification part and arrives while the app isn't open. */
const isShownBySystem = ({ notification }: DeliveredMessage) =>
  !!notification && appStateService.current() !== 'active';

/** Shows the message as its sender wants it; one without options is for the inbox alone. */
async function show(message: DeliveredMessage) {
  const { data: { notifee_options: text, ...data } = {} } = message;
  const isQuiet = readFlag(data.quite, true);
  if (isQuiet || typeof text !== 'string' || !text.trim() || isShownBySystem(message)) return;
  const options = getDisplayOptions(message.data);
  if (!options) throw new Error('The display options of a push message are not valid');
  // After a tap the app gets only the notification's own data.
  const carried = { ...data, ...(options.data as LocalNotification['data']) };
  // The options may hold only a link and leave the texts to the message.
  await notifications.display({ id: message.messageId, ...message.notification, ...options, data: carried });
}

/** Stores a message that arrived, and displays it if its sender wants that. */
export async function handleRemoteMessage(message: DeliveredMessage): Promise<void> {
  const isNew = await addMessage(
    message,
    (stored, customer) =>
      stored.customer === customer &&
      stored.originalMessageId === message.messageId &&
      stored.data?.item === message.data?.item &&
      !stored.removedFromInbox,
  );
  if (!isNew) return;
  invalidateAll();
  await show(message).catch(captureException);
}

/** For the start: a message that arrives while the app is closed runs the app's code without its screens. */
export const receiveInBackground = () =>
  messaging.setBackgroundMessageHandler((message) =>
    handleRemoteMessage(message).catch((error) => captureException(toError(error))),
  );

/**
 * Stores a message that has been displayed already, unless it was stored before, even if it was removed since. A former
 * customer's notification may still be there, and isn't for the inbox of the one who taps it.
 */
export async function keepShownMessage(message: DeliveredMessage): Promise<void> {
  const isNew = await addMessage(
    message,
    ({ data, originalMessageId }) =>
      message.messageId === originalMessageId || message.messageId === getDisplayOptions(data)?.id,
  );
  // The app gets a message that the system displayed only with the tap.
  if (isNew) invalidateAll();
}

export async function handleEventMessage(notification?: LocalNotification): Promise<void> {
  if (!notification) return;
  const { id, title, body, data = {} } = notification;
  const texts = Object.entries(data).map(([name, value]) => [
    name,
    typeof value === 'number' ? String(value) : value,
  ]);
  await keepShownMessage({
    fcmOptions: {},
    messageId: id,
    notification: { title, body },
    data: Object.fromEntries(texts),
  });
}
