import type { SubscriptionDataType } from '../../value-sets';

export type TvSubscriptions = { tvSubscriptions?: TvSubscription[] };

export type TvSubscription = {
  /** Only "TUVRA" subscriptions have a price plan with points. */
  type: SubscriptionDataType;
  subscriptionId?: string;
  pricePlanId?: number;
  fixedSubscriptionId?: string;
  address?: string;
};

/** A TV subscription whose points the customer spends on channels and streaming services. */
export type TuvraSubscription = {
  subscriptionId: string;
  pricePlanId: number;
  /** The internet or TV subscription that it belongs to. */
  fixedSubscriptionId?: string;
  address?: string;
  usedPointCount?: number;
  subscribedProducts?: TuvraSubscribedProduct[];
};

/** Only a streaming service has a provider. */
export type TuvraSubscribedProduct = { productId: string; providerId?: string };

export type TuvraProductCatalog = {
  productCatalog?: {
    includedPointCount?: number;
    /** Points are spent in packages of this size. */
    pointsInPointPackage?: number;
    providers?: TuvraCatalogProvider[];
  };
};
export type TuvraCatalogProvider = {
  providerId: string;
  plans?: { planId: string; products?: { productId: string }[] }[];
};

/** Names and pictures of what a price plan holds. */
export type TuvraMetadata = {
  /** The channels that the plan always includes; the keys mean nothing. */
  mandatoryTvChannels?: Record<string, TuvraChannel>;
  /** By provider id. */
  providers?: Record<string, TuvraProvider>;
};
export type TuvraChannel = { productId?: string; productName?: string; images?: TuvraImages };
export type TuvraProvider = { images?: TuvraImages; plans?: TuvraPlan[] };
/** The first feature describes the plan. */
export type TuvraPlan = { planId: string; planName?: string; features?: { title?: string }[] };
type TuvraImages = { logoSrc?: string };

/** Ids of the products that a price plan includes by default. */
export type TuvraDefaultSetup = { defaultSetup?: string[] };
