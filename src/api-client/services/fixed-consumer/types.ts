import type { Price } from '../../shared-types';
import type {
  ChangeOrderRequestAccessType,
  MySubscriptionAccessType,
  ProductOrderResultActionType,
  SubscriptionIdentifierDtoType,
  SubscriptionProductAccessType,
  SubscriptionSpeedUnit,
} from '../../value-sets';

export type SubscriptionIdentifier = { type: SubscriptionIdentifierDtoType; value: number };

/** A subscription in the customer's list. */
export type FixedConsumerSubscription = {
  subscriptionIdentifier: SubscriptionIdentifier;
  subscriptionProduct: {
    productOfferId: number;
    accessType: SubscriptionProductAccessType;
    name?: string;
    speed?: { up?: number; down?: number; unit?: SubscriptionSpeedUnit };
  };
  addonProducts?: FixedConsumerAddon[];
  circuitId?: number;
  address?: { farId?: number; street?: string; postCode?: string; postName?: string };
};

export type FixedConsumerAddon = {
  productOfferId: number;
  name?: string;
  /** Tell, among others, which add-ons are devices. */
  classifications?: { classificationId: number; classificationType: string }[];
};

type ProductText = { textName: string; textValue: string };

type MonthlyPrices = {
  monthlyListPrice?: { price: number };
  monthlyDiscount?: { discountedPrice?: { price: number } };
};

/** One subscription with its prices. */
export type FixedConsumerSubscriptionProduct = {
  accessType: MySubscriptionAccessType;
  address?: { street?: string };
  subscriptionProduct?: MonthlyPrices & { name?: string };
  addonProducts?: (MonthlyPrices & {
    productOfferId: number;
    /** "PRODUCT_IMAGE" holds the address of a picture. */
    texts?: ProductText[];
  })[];
};

/** The products that a subscription can change to, its present one among them. */
export type AlternativeProducts = { productFamilies: AlternativeProductFamily[] };

export type AlternativeProductFamily = { sortOrder?: number; products?: AlternativeProduct[] };

export type AlternativeProduct = {
  productOfferId: number;
  name: string;
  sortOrder?: number;
  /** The product that the customer has now. */
  subscribed?: boolean;
  isSelectable?: boolean;
  texts?: ProductText[];
  listPrices?: Price[];
  discounts?: AlternativeProductDiscount[];
};

export type AlternativeProductDiscount = {
  effectiveUntilDate?: Date;
  subscribed?: boolean;
  /** What is paid in place of the list price. */
  discountedPrices?: Price[];
};

export type FixedConsumerChangeOrder = {
  accessType: ChangeOrderRequestAccessType;
  subscriptionIdentifier: SubscriptionIdentifier;
  subscriptionProduct: { productOfferId: number; parameters: unknown[] };
};

export type FixedConsumerOrderResult = { priceChanges?: PriceChange[] };

export type PriceChange = {
  productOfferId: number;
  productOfferName?: string;
  /** "NW" marks the product that the order adds. */
  priceChangeItems?: { priceAction?: { name?: ProductOrderResultActionType } }[];
};
