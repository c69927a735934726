import type { NotificationSubscriptionType } from '../../value-sets';

/** Whether and how a subscription gets messages about security. */
export type LirvoUserStatus = {
  /** "MMS" is the one that the customer can switch; off when it is missing. */
  notificationSubscriptions?: NotificationSubscription[];
  totalMessages?: number;
};
export type NotificationSubscription = { type: NotificationSubscriptionType; isOn?: boolean };
export type NotificationSwitch = { notificationSubscriptions: NotificationSubscription[] };

export type MessageFilter = {
  /** From 0. */
  page: number;
  sizePerPage: number;
  read?: boolean;
  sourceSystem: 'RUZA_VELTRUM';
  /** Without a country code. */
  msisdn: string;
};

export type MessageWrapper = {
  simpleMessageWrapperId: string;
  /** The id of the quiz that goes with the message. */
  externalReferenceId?: string;
  simpleMessage: Message;
};

export type Message = {
  messageIdentifier?: string;
  /** The title. */
  messageName?: string;
  body?: string;
  /** A picture's address. */
  image?: string;
  createdTime?: Date;
};
