import { useEffect } from 'react';
import { customerOf } from '@/access/jwt';
import { captureException } from '@/core/captureException';
import { usePreference } from '@/core/preferences/usePreference';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { onStoreChangeInOtherTab } from '@/platform/otherTabs';
import {
  changeMessages,
  readMessages,
  remoteMessagesVersion$,
  type StoredRemoteMessage,
  storeKey,
} from './messageStore';
import { getTitle } from './pushData';
import { sendDeliveryReceipts } from './receipts';

/** The id of a message, those of several, or "all". */
type Which = string | readonly string[];
type Change = (which: Which) => Promise<void>;
type StoredNotifications = [
  messages: readonly StoredRemoteMessage[],
  unreadCount: number,
  markRead: Change,
  removeFromInbox: Change,
];

/** As last read; the header and the inbox show the same list. */
const allMessages$ = valueHolder<readonly StoredRemoteMessage[]>([]);
/** True while the messages can't be read, which is not the same as having none. */
export const hasReadFailed$ = valueHolder(false);

export async function readStoredNotifications(): Promise<void> {
  try {
    allMessages$.set(await readMessages());
    hasReadFailed$.set(false);
  } catch (error) {
    captureException(error);
    hasReadFailed$.set(true);
  }
}

/** The customer's push messages, removed ones too. */
export function useStoredNotifications(): StoredNotifications {
  const [auth] = usePreference('auth');
  const customer = customerOf(auth);
  const allMessages = useObservable(allMessages$);
  const messages = allMessages.filter((message) => message.customer === customer);
  useEffect(() => {
    const read = () => void readStoredNotifications();
    read();
    const stops = [remoteMessagesVersion$.subscribe(read), onStoreChangeInOtherTab(storeKey, read)];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  useEffect(() => {
    sendDeliveryReceipts(messages).catch(captureException);
  }, [messages]);

  const setFlag =
    (flag: 'read' | 'removedFromInbox'): Change =>
    async (which) => {
      const isMeant = (message: StoredRemoteMessage) =>
        message.customer === customer && (which === 'all' || [which].flat().includes(message.messageId));
      await changeMessages((stored) =>
        stored.map((message) => (isMeant(message) ? { ...message, [flag]: true } : message)),
      ).catch(captureException);
    };
  const unread = messages.filter(
    (message) => !message.read && !message.removedFromInbox && getTitle(message),
  );
  return [messages, unread.length, setFlag('read'), setFlag('removedFromInbox')];
}
