import type { StoredRemoteMessage } from '@/access/push/messageStore';
import { getDisplayOptions, getReference, getTitle } from '@/access/push/pushData';
import { submitMessageOpened } from '@/access/push/receipts';
import { useStoredNotifications } from '@/access/push/useStoredNotifications';
import { toString as textOf } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { type LinkOpener, useLinkOpener } from '@/framework/navigation/linkOpener';

/** A push message as the inbox shows it. */
export interface PushMessage {
  id: string;
  type: 'pushMessage';
  read: boolean;
  title: string;
  description?: string;
  imageUrl?: string;
  /** Only where the message leads somewhere. */
  button?: { title: string; action: () => void };
  additionalInfo?: string;
  messageReference?: string;
  onRemoveFromInbox: () => void;
}

/** Newest first, without messages that have no title. */
export function makePushMessages(
  messages: readonly StoredRemoteMessage[],
  openLink: LinkOpener,
  remove: (id: string) => void,
): PushMessage[] {
  const listed = messages.filter(({ removedFromInbox }) => !removedFromInbox);
  listed.sort((one, other) => (other.sentTime ?? 0) - (one.sentTime ?? 0));
  return listed.flatMap((stored) => {
    const title = getTitle(stored);
    if (!title) return [];
    const { messageId, read, data, notification } = stored;
    const options = getDisplayOptions(data);
    const link = textOf(options?.url) ?? textOf(data?.url);
    const message: PushMessage = {
      id: messageId,
      type: 'pushMessage',
      read,
      title,
      description: textOf(options?.body) ?? notification?.body,
      imageUrl: textOf(data?.image) ?? textOf(options?.imageUrl) ?? textOf(options?.image),
      button: link
        ? {
            title: textOf(options?.cta) ?? textOf(data?.cta) ?? getString('generic_read_more'),
            action: () => openLink(link),
          }
        : undefined,
      additionalInfo: textOf(data?.item),
      messageReference: getReference(data),
      onRemoveFromInbox: () => remove(messageId),
    };
    return [message];
  });
}

export function useStoredMessages() {
  const [stored, , markRead, removeFromInbox] = useStoredNotifications();
  const openLink = useLinkOpener();
  return {
    pushMessages: makePushMessages(stored, openLink, (id) => void removeFromInbox(id)),
    /** Updates the store once for all messages, and sends their read receipts. */
    markMessagesAsRead(messages: readonly PushMessage[]) {
      for (const { messageReference } of messages)
        if (messageReference) submitMessageOpened(messageReference);
      if (messages.length) void markRead(messages.map(({ id }) => id));
    },
  };
}
