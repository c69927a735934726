import type { Address, Customer, Role, SimCard, SimCardType, TextEntry } from '../../shared-types';
import type {
  ChangeAddonProductsType,
  ESimProfileStatus,
  GetPossibleSubscriptionProductsForNewSubscriptoinPortfolio,
  GetPossibleSubscriptionProductsForNewSubscriptoinSalesActions,
  MobileSubscriptionDataQuotaType,
  MobileSubscriptionSubscriptionFamily,
  MobileSubscriptionSubscriptionType,
  MobileSubscriptionV1PriceType,
  MobileSubscriptionV1RoamingStatusStatus,
  MsisdnSimcardsBody1AddressType,
  PrepaidCallCircleValidationErrorError,
  SimCardFormName,
  SimPersonalNameUpdateType,
  SubscriptionProductCampaignDiscountType,
  UsageQuotaQuotaType,
  UsageQuotaTrafficType,
  UsageQuotaUnit,
} from '../../value-sets';

// --- a subscription -------------------------------------------------------------------------------------

export type MobileSubscription = {
  /** With its country code, which stored and typed numbers may lack. "tel:" and it address the subscription. */
  msisdn: string;
  subscriptionId: number;
  /** The plan. */
  subscriptionProductId: number;
  /** The plan's name. */
  name?: string;
  description?: string;
  texts?: TextEntry[];
  subscriptionType: MobileSubscriptionSubscriptionType;
  subscriptionFamily?: MobileSubscriptionSubscriptionFamily;
  dataQuotaType?: MobileSubscriptionDataQuotaType;
  roles: Role[];
  isCorporate?: boolean;
  isPrepaid?: boolean;
  hasInvoiceControl?: boolean;
  /** Only version 2 is shown in the app. */
  invoiceControlVersion?: number;
  userIsUser?: boolean;
  /** The employer pays for equipment. */
  hasOstrik?: boolean;
  isMemberOfBrevolaAgreement?: boolean;
  /** Their ids are texts here. */
  childProducts?: { productId: string }[];
  included?: IncludedUsage[];
  /** A subscription that was just changed can't be changed again before the date. */
  quarantineInfo?: { isQuarantined?: boolean; expiryDate?: Date };
  /** Can become a plan of another family. */
  hybrid?: { isTransferable?: boolean };
  totalPrice?: { totalPrice?: number; totalMonthlyPrice?: number };
  /** Tell the security level: "SAFETY_LEVEL_MEDIUM" or "SAFETY_LEVEL_HIGH", in either field. */
  classifications?: { name?: string; classificationId?: string }[];
  promotedFeature?: PromotedFeature;
  prepaidCallCircle?: PrepaidCallCircle;
  petTrackerInfo?: { petName?: string; serialNumberOfTracker?: string };
  /** Where mobile broadband for a home is set up. */
  fmbbInformation?: { installationAddress?: Pick<Address, 'streetName' | 'streetNumber'> };
  simcards?: SubscriptionSimCard[];
};

export type MobileSubscriptionDetailed = Pick<MobileSubscription, 'isCorporate' | 'roles'>;

export type IncludedUsage = {
  trafficType: UsageQuotaTrafficType;
  quotaType?: UsageQuotaQuotaType;
  value?: number;
  unit?: UsageQuotaUnit;
  description?: string;
};

export type PromotedFeature = {
  header?: string;
  shortDescription?: string;
  /** Markup. */
  longDescription?: string;
  urlToFeature?: string;
  urlToLargeImage?: string;
  urlToSmallImage?: string;
};

export type SubscriptionSimCard = SimCard & {
  imsi?: string;
  simCardType?: SimCardType;
  esimDetails?: { isEsim?: boolean; status?: ESimProfileStatus };
  /** The device that the card sits in. */
  mobileDeviceInformation?: { vendor?: string; model?: string };
};

export type RoamingStatus = {
  status?: MobileSubscriptionV1RoamingStatusStatus;
  /** Norway when it is missing. */
  countryIso?: string;
  countryName?: string;
  isRoamLikeHomeEnabled?: boolean;
  roamingText?: string;
  /** Names the zone whose data packages can be bought. */
  technicalZoneName?: string;
};

// --- its people -----------------------------------------------------------------------------------------

export type SubscriptionCustomer = Customer & { belmoId: string };

export type SubscriptionUserIds = {
  /** The user's `userId`. */
  user: string;
  userCustomer?: SubscriptionCustomer;
  ownerCustomer?: SubscriptionCustomer;
  payerCustomer?: SubscriptionCustomer;
};

export type SubscriptionUserChange = { userId: string };

// --- its SIM cards --------------------------------------------------------------------------------------

/** The serial number has 20 digits. */
export type SimCardActivation = { iccId: string; msisdnForSimCard: string };

export type SimCardReplacement = {
  simCardForm: SimCardFormName;
  msisdnForSimCard: string;
  addressType: MsisdnSimcardsBody1AddressType;
};

// --- plans ----------------------------------------------------------------------------------------------

export type NewSubscriptionFilter = {
  portfolio?: GetPossibleSubscriptionProductsForNewSubscriptoinPortfolio;
  userId?: string;
  salesActions?: GetPossibleSubscriptionProductsForNewSubscriptoinSalesActions;
};

export type SubscriptionProductFamily = {
  productFamilyId: number;
  name?: string;
  subscriptionType: MobileSubscriptionSubscriptionType;
  dataQuotaType?: MobileSubscriptionDataQuotaType;
  sortOrder: number;
  /** "SORT_ORDER_REVERSED" turns the order of the plans around. */
  classifications?: { name?: string }[];
  texts?: TextEntry[];
  customerSegment?: { customerSegmentId: number; texts?: TextEntry[] };
  alwaysIncluded?: { products?: IncludedProduct[] };
  subscriptions?: SubscriptionProduct[];
};

/** A plan. */
export type SubscriptionProduct = {
  subscriptionProductId: number;
  name: string;
  sortOrder: number;
  /** The subscription's present plan. */
  isSubscribed?: boolean;
  prices?: SubscriptionPrice[];
  discounts?: SubscriptionDiscount[];
  texts?: TextEntry[];
  included?: IncludedUsage[];
  includedProductInSubscription?: { products?: IncludedProduct[] };
  includedInSubscription?: { text: string }[];
};

export type IncludedProduct = { productId: number; name: string; texts?: TextEntry[] };

export type SubscriptionPrice = { type: MobileSubscriptionV1PriceType; price: number };

export type SubscriptionDiscount = {
  discountType: SubscriptionProductCampaignDiscountType;
  campaignName?: string;
  prices?: SubscriptionPrice[];
};

export type SubscriptionPrices = {
  prices?: SubscriptionPrice[];
  campaigns?: SubscriptionCampaign[];
};

export type SubscriptionCampaign = Omit<SubscriptionDiscount, 'prices'> & { productId?: number };

// --- numbers that a prepaid subscription calls for less ---------------------------------------------------

export type PrepaidCallCircle = {
  name?: string;
  texts?: TextEntry[];
  numbers?: CircleNumber[];
  /** How many numbers there is room for. */
  sizeOfCallCircle: number;
};

/** A locked number can't be removed before `unlocksAt`. */
export type CircleNumber = { msisdn: string; locked?: boolean; unlocksAt?: Date };

/** First validated, then ordered with the same record. */
export type CallCircleChange = { addNumbers: { msisdn: string }[]; removeNumbers: { msisdn: string }[] };

/** Answered with success even when the change is refused; only the first error counts. */
export type CallCircleValidation = { errors?: { error: PrepaidCallCircleValidationErrorError }[] };

// --- orders ---------------------------------------------------------------------------------------------

export type NumberValidation = {
  canBeUsed?: boolean;
  /** Why it can't be used, such as "BELONGS_TO_ANOTHER_PERSON". */
  status?: string;
};

export type MobileSubscriptionOrder = ChangeAddonProducts | SimPersonalNameUpdate;

export type ChangeAddonProducts = {
  type: ChangeAddonProductsType;
  msisdn: string;
  productsToAdd?: { productId: number }[];
  productsToRemove?: { inventoryProductId: number }[];
};

export type SimPersonalNameUpdate = {
  type: SimPersonalNameUpdateType;
  msisdnOfSimCard: string;
  /** At most 20 characters. */
  personalName: string;
};
