import { useGetTuvraDefaultSetup, useGetTuvraMetadata, useGetTuvraProductCatalog } from '@/api-client';
import type {
  TuvraMetadata,
  TuvraProductCatalog,
  TuvraSubscribedProduct,
} from '@/api-client/services/tv-content/types';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { findTuvraRecord, type TuvraSubscriptionRecord } from './useGetTuvraSubscriptionsData';

export interface StreamingService extends TuvraSubscribedProduct {
  name?: string;
  description?: string;
  image?: string;
}

/** The subscribed products that a provider streams, as the provider presents them. */
function getStreamingServices(
  products: readonly TuvraSubscribedProduct[] = [],
  catalog?: TuvraProductCatalog,
  metadata?: TuvraMetadata,
): StreamingService[] {
  const offers = catalog?.productCatalog?.providers?.flatMap(({ providerId, plans = [] }) =>
    plans.flatMap(({ planId, products: offered = [] }) =>
      offered.map(({ productId }) => ({ productId, planId, providerId })),
    ),
  );
  return products
    .filter(({ providerId }) => providerId)
    .map((product) => {
      const offer = offers?.find(({ productId }) => productId === product.productId);
      const provider = offer && metadata?.providers?.[offer.providerId];
      const plan = provider?.plans?.find(({ planId }) => planId === offer?.planId);
      return {
        ...product,
        name: plan?.planName,
        description: plan?.features?.[0]?.title,
        image: provider?.images?.logoSrc,
      };
    });
}

/** The streaming services of one TV subscription. Those that its plan includes aren't paid for. */
export function useJorvoStreamingServices(
  records: readonly TuvraSubscriptionRecord[],
  id: string | undefined,
) {
  const { data: subscription, error: unread } = findTuvraRecord(records, id) ?? {};
  const planId = subscription?.pricePlanId;
  const defaultSetup = useGetTuvraDefaultSetup(planId);
  const catalog = useGetTuvraProductCatalog(planId);
  const metadata = useGetTuvraMetadata(planId);
  const streamingServices = getStreamingServices(
    subscription?.subscribedProducts,
    catalog.data,
    metadata.data,
  );
  const included = defaultSetup.data?.defaultSetup;
  const isPriceUnknown = unread || (streamingServices.length > 0 && failureWithoutData(defaultSetup));
  return {
    streamingServices,
    /** Undefined while it is unknown which services are paid for. */
    paidStreamingServices: isPriceUnknown
      ? undefined
      : streamingServices.filter(({ productId }) => !included?.includes(productId)),
    /** Why services or some of their details are missing. */
    error:
      unread ??
      (streamingServices.length
        ? [defaultSetup, catalog, metadata].map(failureWithoutData).find(Boolean)
        : undefined),
    isPending: !!planId && (defaultSetup.isPending || catalog.isPending || metadata.isPending),
  };
}
