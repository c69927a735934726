import type { DeliveredMessage, Unsubscribe } from '../types';

/** What the phone page tells the app, beside the device record. */
export type PhoneEvent =
  /** A link from outside, such as "dozezizuvar://invoice/1/details" or a web address of the operator. */
  | { type: 'link'; url: string }
  /** `appState` is where the app is when the message arrives; in the last two a tap on it opens the app. */
  | { type: 'push'; message: DeliveredMessage; appState: 'open' | 'background' | 'closed' }
  | { type: 'appState'; state: 'active' | 'background' };

const channelName = 'phone';

export function sendPhoneEvent(event: PhoneEvent) {
  const channel = new BroadcastChannel(channelName);
  channel.postMessage(event);
  channel.close();
}

export function onPhoneEvent(listener: (event: PhoneEvent) => void): Unsubscribe {
  if (typeof BroadcastChannel === 'undefined') return () => {};
  const channel = new BroadcastChannel(channelName);
  const receive = ({ data }: MessageEvent<PhoneEvent>) => listener(data);
  channel.addEventListener('message', receive);
  return () => channel.close();
}
