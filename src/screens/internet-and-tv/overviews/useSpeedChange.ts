import { useGetAllOffersForSubscription } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { refetchEnabled } from './refetchEnabled';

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
 * No `speedChange` where there is no other speed to change to. What the subscription allows in general counts only when
 * the offers can’t be read.
 */
export function useSpeedChange({ subscriptionId, legalOperations, webPage }: Line) {
  const offers = useGetAllOffersForSubscription(subscriptionId);
  const { data, error } = offers;
  const canChange = data
    ? !!data.existingTechOffers?.length
    : !!error && !!legalOperations?.includes('change');
  const speedChange: SpeedChange | undefined = canChange ? { webPage } : undefined;
  return { speedChange, refetch: () => refetchEnabled([offers]) };
}
