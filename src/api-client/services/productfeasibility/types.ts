import type { DiscountsByTerm, PricesByTerm } from '../../shared-types';
import type { MainProductTechnologyType, OrderPropertiesValueChain } from '../../value-sets';

/** What a fixed subscription can change to. */
export type SubscriptionOffers = {
  /** Offers on the technology that the subscription has now. */
  existingTechOffers?: SpeedOffer[];
};

export type SpeedOffer = {
  offerId: string;
  meta: { orderProperties: { valueChain: OrderPropertiesValueChain } };
  /** By product type, such as "BB"; the first type is the offer's own. */
  mainProducts: Record<string, MainProduct[]>;
};

/** One speed, among them the one that the subscription has now. */
export type MainProduct = {
  productId: string;
  technologyType: MainProductTechnologyType;
  texts?: { name?: ProductName };
  bandwidth?: { upload?: { value: number; unit: string } };
  /** True for the speed that the subscription has now. */
  constraints?: { subscribed?: boolean };
  /** The speed needs new equipment. */
  equipmentRequired?: boolean;
  prices?: PricesByTerm;
  /** The text names the campaign. */
  discounts?: DiscountsByTerm & { MONTHLY?: { texts?: { name?: ProductName } } };
};

type ProductName = { shortText?: string; text?: string };
