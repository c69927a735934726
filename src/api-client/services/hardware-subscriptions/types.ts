import type {
  DuvoSubscriptionResponseRolesItem,
  InsuranceSubscriptionResponseAllowedActionsItem,
  InsuranceSubscriptionResponseCategoriesItem,
} from '../../value-sets';

/** The device that an agreement or insurance is for. */
export type Hardware = { imei: string; manufacturer?: string; model?: string; imageUrl?: string };

type Value<T> = { value: T };
type MonthlyPrices = { monthlyListPrice?: Value<number> };
type CampaignPrices = { monthlyDiscountedPrice?: Value<number> };

/** A device paid for month by month. */
export type DeviceAgreement = {
  hardware?: Hardware;
  validFrom?: Date;
  validTo?: Date;
  prices?: MonthlyPrices;
  /** Only when asked for with `texts` "true". The description is markup. */
  texts?: { productDescription?: Value<string> };
};

export type DownPayments = { downPayments?: DeviceAgreement[] };

/** A device that can be exchanged for a new one along the way. */
export type DuvoAgreement = DeviceAgreement & {
  /** What the logged-in customer is to the agreement. */
  roles?: DuvoSubscriptionResponseRolesItem[];
  owner: { type: 'PERSON'; firstName: string; lastName: string } | { type: 'COMPANY'; name: string };
};

export type DuvoAgreements = { duvoSubscriptions?: DuvoAgreement[] };

export type InsuranceProduct = { productId: number; publicName?: string };
export type InsuranceCategory = InsuranceSubscriptionResponseCategoriesItem;

export type InsuranceTexts = {
  oneLineDescription?: Value<string>;
  productDescription?: Value<string>;
  /** A link. */
  subscriptionTerms?: Value<string>;
};

export type Insurances = { insurances?: Insurance[] };

/** The insurance that a device has. */
export type Insurance = {
  hardware: Hardware;
  /** Without its id an insurance can't be shown. */
  product?: Partial<InsuranceProduct>;
  categories?: InsuranceCategory[];
  allowedActions?: InsuranceSubscriptionResponseAllowedActionsItem[];
  validTo?: Date;
  prices?: MonthlyPrices;
  campaign?: { validFrom?: Date; validTo?: Date; prices?: CampaignPrices };
  texts?: InsuranceTexts;
};

export type AvailableInsurances = { products?: AvailableInsurance[] };

/** An insurance that the device's present one can be changed to. */
export type AvailableInsurance = InsuranceProduct & {
  categories?: InsuranceCategory[];
  prices?: MonthlyPrices;
  /** Only the first counts; `duration` is the date on which its price ends. */
  campaigns?: { duration?: Date; prices?: CampaignPrices }[];
  texts?: Pick<InsuranceTexts, 'oneLineDescription' | 'productDescription'>;
};

/** Markup; none when the insurance has no certificate. */
export type ProofOfInsurance = { text?: string };

/** First validated, then ordered with the same record. */
export type InsuranceChange = { newInsuranceProductId: number };
export type InsuranceChangeValidation = {
  newInsurance?: { product: InsuranceProduct; prices?: MonthlyPrices; hardware?: Partial<Hardware> };
};
