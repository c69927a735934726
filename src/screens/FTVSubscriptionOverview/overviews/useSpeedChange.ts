import { useGetAllOffersForSubscription } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';

/** How the customer changes the speed: on that web page, else in the app. */
export interface SpeedChange {
  webPage?: string;
}

/**
 * Missing where there is no other speed to change to. What the subscription allows in general counts only when the
 * offers can't be read.
 */
export function useSpeedChange(
  subscription: Pick<FixedSubscription, 'id' | 'legalOperations'> | undefined,
  webPage: string | undefined,
): SpeedChange | undefined {
  const { data, error } = useGetAllOffersForSubscription(subscription?.id ?? '');
  const canChange = data
    ? !!data.existingTechOffers?.length
    : !!error && !!subscription?.legalOperations?.includes('change');
  return canChange ? { webPage } : undefined;
}
