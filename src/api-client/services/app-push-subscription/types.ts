import type { SubscriptionDeviceOS } from '../../value-sets/second';

/** A device that receives the customer's push messages. */
export type PushSubscription = {
  deviceToken: string;
  deviceDescription?: string;
  deviceOS?: SubscriptionDeviceOS;
  appId?: string;
};

export type NewPushSubscription = {
  deviceToken: string;
  deviceOS: SubscriptionDeviceOS;
  deviceDescription?: string;
};
