import { submit } from '@/api-client';
import { now } from '@/platform/clock';
import { changeMessages, type StoredRemoteMessage } from './messageStore';
import { getReference } from './pushData';

/** Receipts tried since the app started. Failed ones are sent again after the next start. */
const tried = new Set<string>();

const toTexts = (data: object) =>
  Object.fromEntries(
    Object.entries(data).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** Tells the sender of each unread message that it arrived, once. */
export async function sendDeliveryReceipts(messages: readonly StoredRemoteMessage[]): Promise<void> {
  const sent = messages.flatMap(({ messageId, data, sentTime, read, isReceiptSent }) => {
    const requestReference = getReference(data);
    if (read || isReceiptSent || tried.has(messageId) || !data || !sentTime || !requestReference) return [];
    tried.add(messageId);
    const timestamp = new Date(sentTime).toISOString();
    const receipt = {
      event: 'MSG_DELIVERED',
      timestamp,
      requestReference,
      generalInfo: toTexts(data),
    } as const;
    return [
      submit(receipt).then(
        () => messageId,
        () => undefined,
      ),
    ];
  });
  const arrived = new Set((await Promise.all(sent)).filter((id) => id !== undefined));
  if (arrived.size === 0) return;
  await changeMessages((stored) =>
    stored.map((message) => (arrived.has(message.messageId) ? { ...message, isReceiptSent: true } : message)),
  );
}

/** Tells the sender that the user saw the message. Failures are ignored, since nothing depends on it. */
export function submitMessageOpened(requestReference: string): void {
  const timestamp = new Date(now()).toISOString();
  submit({ event: 'MSG_CLICKED', requestReference, timestamp }).catch(() => undefined);
}
