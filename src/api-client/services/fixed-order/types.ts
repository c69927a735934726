import type { Amount, DiscountsByTerm, PricesByTerm } from '../../shared-types';
import type {
  FixedOrderApiModelProductOrderChangeValueChain,
  FixedOrderApiModelProductOrderProductTechnologyType,
  FixedOrderApiModelStatusProductOrderInformationAction,
  FixedOrderApiModelValidationMessageCode,
} from '../../value-sets';

/** The change of a subscription's speed: first validated, then ordered with the same record. */
export type FixedChangeOrder = {
  subscriptionId: string;
  offerId: string;
  valueChain: FixedOrderApiModelProductOrderChangeValueChain;
  /** Empty texts for what is missing. */
  personals: { email: string; phoneNumber: string };
  products: {
    BB: { productId: string; technologyType: FixedOrderApiModelProductOrderProductTechnologyType };
  };
};

/** Answered with success even when the change can't be ordered: `validationErrors` tells. */
export type FixedOrderValidation = {
  /** Texts to show; none when the change can be ordered. */
  validationErrors?: string[];
  validationMessages?: { code: FixedOrderApiModelValidationMessageCode }[];
  orderInformation?: {
    offers?: { products?: FixedOrderLine[] }[];
    totalMonthlyDiscountedCost?: Amount;
    totalOneTimeDiscountedCost?: Amount;
  };
};

export type FixedOrderLine = {
  productName?: string;
  action?: FixedOrderApiModelStatusProductOrderInformationAction;
  prices?: PricesByTerm & { BINDING_TERMINATION_FEE?: Amount };
  discounts?: DiscountsByTerm;
};

/** Answered with success even when no order was placed: `orderSuccessful` tells. */
export type FixedOrderResult = { orderSuccessful?: boolean; errorMessage?: string; orderId?: string };
