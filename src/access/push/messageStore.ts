import * as z from 'zod/mini';
import { type Decoder, decode, parseJson, validArray, withDefault } from '@/core/decoders';
import { valueHolder } from '@/core/ValueHolder';
import { now } from '@/platform/clock';
import { keyValueStore } from '@/platform/keyValueStore';
import { largestStoredText } from '@/platform/largestStoredText';
import { notifications } from '@/platform/notifications';
import type { DeliveredMessage } from '@/platform/types';

export interface StoredRemoteMessage extends DeliveredMessage {
  /** The received id with the second of its arrival: no two entries share it. */
  messageId: string;
  originalMessageId?: string;
  read: boolean;
  removedFromInbox: boolean;
  /** Whose message it is; on a phone that others log in to as well, each sees only their own. */
  customer?: string;
  /** The sender knows that it arrived. */
  isReceiptSent?: boolean;
}
type Messages = readonly StoredRemoteMessage[];

export const storeKey = 'remoteMessages';
const customerKey = 'remoteMessagesCustomer';
const lastMoment = 8.64e15;

const ifFits = <T>(decoder: Decoder<T>) => withDefault<T | undefined>(z.optional(decoder), () => undefined);
const flag = withDefault(z.boolean(), () => false);
const text = z.string();
const messageList = validArray(
  z.looseObject({
    messageId: text,
    originalMessageId: ifFits(text),
    notification: ifFits(z.object({ title: ifFits(text), body: ifFits(text) })),
    data: ifFits(z.record(text, z.any())),
    sentTime: ifFits(z.number().check(z.lte(lastMoment), z.gte(-lastMoment))),
    read: flag,
    removedFromInbox: flag,
    customer: ifFits(text),
    isReceiptSent: flag,
  }),
) as Decoder<StoredRemoteMessage[]>;

/** Counts the changes of the store, so that those who show its messages know when to read them again. */
export const remoteMessagesVersion$ = valueHolder(0);

let lastTurn: Promise<unknown> = Promise.resolve();
/** Runs one task after the other, as messages may arrive while the store is being read or changed. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const turn = lastTurn.then(work);
  // The caller handles the error; the next task runs in any case.
  lastTurn = turn.catch(() => undefined);
  return turn;
}

/**
 * Drops the oldest messages until the store can read the text back: otherwise no new message could be stored or shown. A
 * tenth goes at once, since each attempt turns all messages into text again.
 */
function toText(messages: Messages): string {
  const text = JSON.stringify(messages);
  return text.length > largestStoredText ? toText(messages.slice(Math.ceil(messages.length / 10))) : text;
}

const read = async (): Promise<Messages> =>
  decode(messageList, parseJson(await keyValueStore.getItem(storeKey))) ?? [];
const write = (messages: Messages) => keyValueStore.setItem(storeKey, toText(messages));
const readCustomer = async () => (await keyValueStore.getItem(customerKey)) ?? undefined;
const tellReaders = () => remoteMessagesVersion$.set(remoteMessagesVersion$.get() + 1);

export const readMessages = () => inTurn(read);

/** The one way to change the messages. Gives whether there was anything to change. */
export const changeMessages = (change: (messages: Messages, customer?: string) => Messages) =>
  inTurn(async () => {
    const messages = await read();
    const changed = change(messages, await readCustomer());
    if (changed === messages) return false;
    await write(changed);
    tellReaders();
    return true;
  });

/** Adds a message for the present customer, unless `isKnown` finds it among those of all customers. */
export const addMessage = (
  message: DeliveredMessage,
  isKnown: (stored: StoredRemoteMessage, customer?: string) => boolean,
) =>
  changeMessages((messages, customer) => {
    if (messages.some((stored) => isKnown(stored, customer))) return messages;
    const ids = new Set(messages.map(({ messageId }) => messageId));
    let second = Math.round(now() / 1000);
    while (ids.has(`${message.messageId}_${second}`)) second += 1;
    const added: StoredRemoteMessage = {
      ...message,
      messageId: `${message.messageId}_${second}`,
      originalMessageId: message.messageId,
      read: false,
      removedFromInbox: false,
      customer,
    };
    return [...messages, added];
  });

/** Whose messages the phone gets: the last one to log in, also after their log-out. */
export const getMessageCustomer = () => inTurn(readCustomer);

/** New messages belong to this customer, also after the log-out, until another customer logs in. */
export const setMessageCustomer = (customer: string) =>
  inTurn(async () => {
    const former = await readCustomer();
    if (former === customer) return;
    // Messages from before the first login belong to the first customer.
    if (!former)
      await write((await read()).map((message) => ({ ...message, customer: message.customer ?? customer })));
    await keyValueStore.setItem(customerKey, customer);
    tellReaders();
    if (former) await notifications.removeAll();
  });
