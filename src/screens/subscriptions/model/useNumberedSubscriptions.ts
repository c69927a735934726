import { useGetMobileSubscriptions } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';

/** The services also list what has no number, such as a subscription for e-mail, and tell nothing more of it. */
export const withNumber = (subscriptions: MobileSubscription[]) =>
  subscriptions.filter(({ msisdn }) => msisdn);

/** For pages that read more of each subscription. */
export const useNumberedSubscriptions = () => useGetMobileSubscriptions({ query: { select: withNumber } });
