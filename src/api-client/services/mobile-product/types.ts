import type { TextEntry } from '../../shared-types';
import type {
  MobileProductV2PriceCurrency,
  MsisdnInventoryBodyAddressType,
  UsageQuotaQuotaType,
  UsageQuotaTrafficType,
  UsageQuotaUnit,
} from '../../value-sets';

/** The extra products of a subscription: those it has and those it can order. */
export type MobileProducts = {
  inventory?: ProductFamily[];
  offers?: ProductFamily[];
};

export type ProductFamily = {
  productFamilyId: number;
  name?: string;
  /** Such as "SETTINGS" or "SIM_CARDS". */
  category?: string;
  /** Such as "DATAPACKAGES", "DATA_EXTRAPACKAGES", "DATA_PRIVATE_PAY", "SPEED_RELOAD" or "EXTRA_SIM". */
  productFamilyTag?: string;
  sortOrder?: number;
  isHighlighted?: boolean;
  isSwitchable?: boolean;
  isToggleable?: boolean;
  /** The subscription has at most one of the products. */
  isMutuallyExclusive?: boolean;
  texts?: TextEntry[];
  products?: MobileProduct[];
};

export type MobileProduct = {
  productId: number;
  productName: string;
  sortOrder?: number;
  serviceTag?: string;
  texts?: TextEntry[];
  prices?: PriceEntry[];
  isCancellable?: boolean;
  isDataProduct?: boolean;
  isRoaming?: boolean;
  /** By the user, even when the employer pays the subscription. */
  mustBePaidPrivately?: boolean;
  isMultipleInstancesAllowed?: boolean;
  businessPricesAreHidden?: boolean;
  isActiveProductToggledOff?: boolean;
  includedInSubscription?: boolean;
  isSpeciallyRecommended?: boolean;
  /** `excludes`: what the subscription loses when it gets this product. */
  productRelations?: { excludes?: Pick<MobileProduct, 'productId' | 'productName'>[] };
  usageQuotas?: UsageQuota[];
  discounts?: ProductDiscount[];
  /** Tell a SIM card's type: "Multi-SIM Data" or "Multi-SIM Voice". */
  classifications?: { name?: string }[];
  /** Only of what the subscription has. */
  orders?: InventoryOrder[];
  /** Only of what it can order. */
  orderableInstances?: OrderableInstance[];
};

/** One of the times that the subscription has the product. */
export type InventoryOrder = {
  /** In place, being added, being changed and being removed. */
  status?: 'NO_CHANGE' | 'NEW_OPEN' | 'CHANGE_ALTER' | 'REMOVE_CANCEL';
  /** What an order names to remove it. */
  inventoryProductId?: string;
  /** The app has written it: the service has accepted the order, but doesn’t list it yet. */
  isUnlisted?: boolean;
  prices?: PriceEntry[];
  validFrom?: Date;
  originalFromDate?: Date;
  validTo?: Date;
  /** Goes before `validTo`. */
  quotaValidTo?: Date;
};

/** Only the one with index 1 is offered. */
export type OrderableInstance = { index: number; prices?: PriceEntry[] };

export type PriceEntry = {
  /** "MONTHLY_" or "STARTUP_" with "LIST_PRICE" or "DISCOUNTED_PRICE", and others. */
  type: string;
  value: number;
  currency?: MobileProductV2PriceCurrency;
  discountedBy?: { name?: string };
  valueAddedTax?: { vatIncluded: boolean; vatPercentage?: number };
};

export type ProductDiscount = {
  discountName: string;
  validTo?: Date;
  /** Tells a discount that the customer has from one that an order would give. */
  isSubscribed?: boolean;
};

export type UsageQuota = {
  trafficType: UsageQuotaTrafficType;
  quotaType: UsageQuotaQuotaType;
  unit?: UsageQuotaUnit;
};

/** What a product of the subscription costs. */
export type InventoryCost = {
  /** In digits, unlike the number that the product itself has. */
  productId?: string;
  productName?: string;
  prices?: PriceEntry[];
  validTo?: Date;
};

export type ProductOrder = { addProductIds: string; addressType?: MsisdnInventoryBodyAddressType };
