import type { Price, TextEntry } from '../../shared-types';
import type {
  PriceChangeDtoPriceType,
  SecuritySubscriptionsV1ProductOrderActionType,
} from '../../value-sets';

/** A security product that the customer holds: a package or a single insurance. */
export type SecuritySubscription = {
  subscriptionId?: string | number;
  /** Tells which product it is; remote configuration knows the offers. */
  productOfferId: number;
  subscriptionProduct: {
    publicName?: string;
    /** Ordered, but not delivered yet. */
    pendingOrder?: boolean;
    prices?: { priceType: string; price?: number; productOfferId?: number }[];
  };
  /** What a package includes. */
  subscribedOffers?: SubscribedOffer[];
};

export type SubscribedOffer = { productOfferId: number; publicName?: string };

export type SecurityOffers = { offersAsUser?: SecurityOfferGroup[] };
/** Groups, and the products of a group, are shown in ascending order. */
export type SecurityOfferGroup = { sortOrder?: number; products?: SecurityProductOffer[] };

export type SecurityProductOffer = {
  productOfferId: number;
  productName?: string;
  productTexts?: TextEntry[];
  listPrices?: Price[];
  discounts?: SecurityDiscount[];
  sortOrder?: number;
  /** Only told when the customer changes a subscription. */
  orderable?: boolean;
};

/** A campaign, with its own name. */
export type SecurityDiscount = {
  productName?: string;
  discountedPrices?: Pick<Price, 'priceType'>[];
  durationEndDate?: Date;
};

export type SecurityOrderRequest = {
  /** True only checks the order and tells what it would do; false places it. */
  isValidation: boolean;
  productOrders: {
    actionType: SecuritySubscriptionsV1ProductOrderActionType;
    parameters: [];
    productOfferId: number;
  }[];
  /** Sent, always empty, when an existing subscription changes. */
  customerConsents?: [];
};

export type SecurityOrderResult = { orders?: SecurityOrderLine[]; removes?: SecurityRemovedProduct[] };

/** A product that an order takes away. */
export type SecurityRemovedProduct = {
  /** A text here, though a number everywhere else. */
  productOfferId: string;
  publicName?: string;
};

export type SecurityOrderLine = SecurityRemovedProduct & {
  /** `price` is what the customer pays, `listPrice` the ordinary price. */
  priceChanges?: { priceType: PriceChangeDtoPriceType; price: number; listPrice?: number }[];
};

/** The type is there only for customers with the security subscription Glenvo. */
export type ConsumerSecurityStatus = { securitySubscriptionType?: string };
