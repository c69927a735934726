import type {
  MobileOrderV2PriceDtoAction,
  MobileOrderV2PriceDtoType,
  ReserveNumbersUsingGETAccessType,
  ReserveNumbersUsingGETNumberClass,
  SimcardParametersFormFactor,
  SimcardParametersSimcardDeliveryAddressType,
} from '../../value-sets';

export type NumberReservation = {
  /** How many, in digits. */
  amount: string;
  productId: string;
  accessType?: ReserveNumbersUsingGETAccessType;
  numberClass?: ReserveNumbersUsingGETNumberClass;
};
export type ReservedNumbers = { numbers?: { startMsisdn?: string }[] };

/** When a number can move here from another operator. */
export type PortTimes = {
  earliestPortingTime?: Date;
  latestPortingTime?: Date;
  availablePortingDates?: Date[];
};

/** First validated, then ordered with the same record. All numbers go without a country code. */
export type MobileOrder = {
  changeSubscriptions: SubscriptionChange[];
  newSubscriptions?: NewSubscription[];
  importSubscriptions?: ImportedSubscription[];
};

export type SubscriptionChange = {
  msisdn: string;
  subscriptionProductId?: string;
  /** Replaces the main SIM card. */
  mainSimcardProduct?: SimCardParameters;
  simcardProductsToAdd?: { productId: string; parameters: SimCardParameters }[];
  addonProductsToRemove?: { inventoryProductId: string }[];
};

export type NewSubscription = {
  msisdn: string;
  subscriptionProductId: string;
  customerReferences: { belmoIdUser: string };
  mainSimcardProduct: SimCardParameters;
};

/** A number that moves here from another operator. */
export type ImportedSubscription = NewSubscription & {
  importInfo: { autoCorrectImportDateAndTimeIfInvalid: boolean; importDateAndTime: Date };
};

export type SimCardParameters = {
  formFactor: SimcardParametersFormFactor;
  /** Only for a card that is sent by post. */
  simcardDeliveryAddressType?: SimcardParametersSimcardDeliveryAddressType;
};

/** Answered with success even when the order is refused: `validationErrors` tell. */
export type MobileOrderValidation = {
  /** The order needs a login with BankID. */
  bankIdAccessTokenRequired?: boolean;
  // These lists have other names than the order's own.
  changedSubscriptions?: ValidatedSubscription[];
  newSubscriptions?: ValidatedSubscription[];
  importedSubscriptions?: ValidatedSubscription[];
};

export type ValidatedSubscription = {
  msisdn?: string;
  validationErrors?: { message: string }[];
  customerReferences?: { user?: { firstName?: string; lastName?: string } };
  productChanges?: OrderProductChange[];
  /** Extra products whose price rises with the order. */
  productsThatWillLoseCampaign?: CampaignLoss[];
};

export type OrderProductChange = {
  productCategory: 'SUBSCRIPTION' | 'MAIN_SIMCARD' | 'ADDON' | 'CAMPAIGN';
  action: 'NEW' | 'PRICE_CHANGE' | 'REMOVED';
  productId: string;
  productName?: string;
  prices?: OrderPrice[];
  /** "FORM_FACTOR" holds the kind of SIM card. */
  parameters?: { parameterName: string; parameterValue: string }[];
};

export type CampaignLoss = {
  productName?: string;
  /** What is removed when the customer doesn't keep the product. */
  subscribedOfferId?: string;
  prices?: OrderPrice[];
};

export type OrderPrice = {
  type: MobileOrderV2PriceDtoType;
  action: MobileOrderV2PriceDtoAction;
  originalPrice?: number;
  discountedPrice?: number;
  campaign?: { campaignName?: string };
};
