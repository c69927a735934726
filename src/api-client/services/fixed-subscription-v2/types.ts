import type { Amount, Role } from '../../shared-types';
import type {
  FixedSubscriptionV2AddressAddressType,
  FixedSubscriptionV2AgreementInfoType,
  FixedSubscriptionV2Category,
  FixedSubscriptionV2LegalOperationsItem,
  FixedSubscriptionV2PriceType,
  FixedSubscriptionV2SpeedUnit,
  FixedSubscriptionV2Type,
  SubscriptionProductV2ProductType,
  SubscriptionProductV2Status,
  SuppressionReason,
  SuppressionValueChain,
} from '../../value-sets';

export type FixedSubscriptions = {
  /** The service leaves an empty list out. */
  subscriptions?: FixedSubscription[];
  /** The platforms whose subscriptions are missing from the list. */
  suppressions?: { valueChain?: SuppressionValueChain; reason?: SuppressionReason }[];
};

/** An internet or TV subscription. */
export type FixedSubscription = {
  /** The part before a "_" is the number that the fixed-consumer service knows it by. */
  id: string;
  type: FixedSubscriptionV2Type;
  category?: FixedSubscriptionV2Category;
  subscriptionName?: string;
  mainProduct?: FixedProduct;
  products?: FixedProduct[];
  address?: FixedAddress;
  /** What the logged-in customer is to the subscription. */
  roles?: Role[];
  /** The phone number of fixed mobile broadband. */
  directoryNumber?: string;
  /** For TV, the subscription's id on the TV platform. */
  accountId?: string;
  speed?: { up?: number; down?: number; unit?: FixedSubscriptionV2SpeedUnit };
  /** What the customer may do with the subscription. */
  legalOperations?: FixedSubscriptionV2LegalOperationsItem[];
  agreementInfo?: { type?: FixedSubscriptionV2AgreementInfoType };
};

export type FixedProduct = {
  id?: string;
  productId: string;
  status?: SubscriptionProductV2Status;
  productType?: SubscriptionProductV2ProductType;
  names?: { text?: string; shortText?: string };
  sortOrder?: number;
  /** "MONTHLY_DISCOUNTED_PRICE" is paid in place of "MONTHLY". */
  prices?: Partial<Record<FixedSubscriptionV2PriceType, Amount>>;
};

export type FixedAddress = {
  addressId?: number;
  /** Street and number. */
  addressLine1?: string;
  postalCode?: string;
  postalArea?: string;
  addressType?: FixedSubscriptionV2AddressAddressType;
};
