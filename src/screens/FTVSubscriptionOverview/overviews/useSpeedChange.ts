import { useGetAllOffersForSubscription } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';

interface Line extends Pick<FixedSubscription, 'legalOperations'> {
  /** Empty while it isn't known. */
  subscriptionId: string;
  webPage: string | undefined;
}

/** How the customer changes the speed: on that web page, else in the app. */
export interface SpeedChange {
  webPage?: string;
}

/**
 * Missing where there is no other speed to change to. What the subscription allows in general counts only when the
 * offers can't be read.
 */
export function useSpeedChange({ subscriptionId, legalOperations, webPage }: Line): SpeedChange | undefined {
  const { data, error } = useGetAllOffersForSubscription(subscriptionId);
  const canChange = data
    ? !!data.existingTechOffers?.length
    : !!error && !!legalOperations?.includes('change');
  return canChange ? { webPage } : undefined;
}
