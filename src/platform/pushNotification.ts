import type { Notification } from 'expo-notifications';
import type { DeliveredMessage } from './types';

interface RemoteMessage {
  messageId?: string | null;
  notification?: { title?: string | null; body?: string | null } | null;
  data?: Record<string, unknown>;
  sentTime?: number;
}

/** What the messaging service and the package put beside the sender's own data. */
const isAdded = (name: string) => /^(google|gcm)\.|^(from|collapse_key|message_type|dataString)$/.test(name);

const ownData = (data: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.entries(data).filter(([name]) => !isAdded(name))) as DeliveredMessage['data'];

/** A push message as the messaging service delivers it. */
export const fromRemoteMessage = ({
  messageId,
  notification,
  data,
  sentTime,
}: RemoteMessage): DeliveredMessage => ({
  messageId: messageId ?? undefined,
  notification: notification
    ? { title: notification.title ?? undefined, body: notification.body ?? undefined }
    : undefined,
  data: ownData(data),
  sentTime,
});

/** False for what the app displays itself. */
export const isPush = ({ request: { trigger } }: Notification) =>
  !!trigger && 'type' in trigger && trigger.type === 'push';

/** The message behind a notification. A tap on one that the system displayed brings only its data. */
export function toDeliveredMessage({ request, date }: Notification): DeliveredMessage {
  const { trigger, content, identifier } = request;
  if (trigger && 'remoteMessage' in trigger && trigger.remoteMessage)
    return fromRemoteMessage(trigger.remoteMessage);
  const { title, body, data } = content;
  const sentTime = Number(data?.['google.sent_time']) || date || undefined;
  return fromRemoteMessage({ messageId: identifier, notification: { title, body }, data, sentTime });
}
