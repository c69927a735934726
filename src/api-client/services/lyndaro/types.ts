import type { SubscribedBundleResponseStatus, SubscribedPlanVariantPartnerId } from '../../value-sets';

export type StreamingBundles = { subscribedBundles?: StreamingBundle[] };

/** Streaming services of several partners in one subscription. */
export type StreamingBundle = {
  bundleId: string;
  /** Any status but "INACTIVE" counts as a subscription. */
  status: SubscribedBundleResponseStatus;
  /** One point is one service. */
  usedPointCount?: number;
  subscribedPlanVariant?: { partnerId: SubscribedPlanVariantPartnerId }[];
};

/** Whether the customer has activated a bundle's service at the partner. */
export type PartnerStatus = {
  bundleId: string;
  partnerId: SubscribedPlanVariantPartnerId;
  thirdPartyStatus?: { activated?: boolean; partnerActivationUrl?: string };
};

export type PartnerContents = { contents?: PartnerContent[] };
export type PartnerContent = {
  partnerId: SubscribedPlanVariantPartnerId;
  partnerName?: string;
  logo?: { src?: string };
};
