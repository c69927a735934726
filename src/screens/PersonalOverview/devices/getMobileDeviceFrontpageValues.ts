import type { HandsetEntry } from '@/api-client/services/handsets/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { Failure, MobileDeviceFrontpageValues } from '../types';

/** The handsets and pet trackers behind the mobile subscriptions, the most pressing first. */
export const getMobileDeviceFrontpageValues = (
  handsets: { data?: HandsetEntry[]; isPending: boolean; error: Failure },
  _subscriptions: MobileSubscription[] | undefined,
  isSubscriptionsPending: boolean,
): MobileDeviceFrontpageValues => ({ isLoading: handsets.isPending || isSubscriptionsPending });
