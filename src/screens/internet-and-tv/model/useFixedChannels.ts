import { useGetTuvraMetadata, useGetTuvraSubscriptions } from '@/api-client';
import type { TuvraMetadata } from '@/api-client/services/tv-content/types';
import { selectTuvraSubscriptions } from './useGetTuvraSubscriptionsData';

export interface FixedChannel {
  productId: string;
  productName: string;
  logoSrc?: string;
}

export function getFixedChannels(metadata: TuvraMetadata | undefined): FixedChannel[] {
  return Object.values(metadata?.mandatoryTvChannels ?? {})
    .flatMap(({ productName, ...channel }) => (productName ? { ...channel, productName } : []))
    .map(({ productId, productName, images }, index) => ({
      productId: productId || `__fallback_${index}`,
      productName,
      logoSrc: images?.logoSrc,
    }));
}

/** The channels that a TV subscription always has. */
export function useFixedChannels(subscriptionId: string | undefined) {
  const subscriptions = useGetTuvraSubscriptions({
    query: { enabled: !!subscriptionId, select: selectTuvraSubscriptions },
  });
  const planId = subscriptionId
    ? subscriptions.data?.find(
        // The front page knows only the other id until the TV service has answered.
        (entry) => entry.subscriptionId === subscriptionId || entry.fixedSubscriptionId === subscriptionId,
      )?.pricePlanId
    : undefined;
  const metadata = useGetTuvraMetadata(planId);
  return {
    fixedChannels: getFixedChannels(planId ? metadata.data : undefined),
    answers: [...(subscriptionId ? [subscriptions] : []), ...(planId ? [metadata] : [])],
  };
}
