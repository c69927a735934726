import type { DiscountsByTerm, Person, PricesByTerm } from '../../shared-types';
import type {
  LinkType,
  OrderSummaryLineV2Action,
  OrderSummaryLineV2ProductCategory,
  OrderSummaryResponseV2OrderStatus,
} from '../../value-sets';

/** An order of internet or TV that is being delivered. */
export type FixedOrderSummary = {
  orderId?: string;
  subscriptionId?: string;
  orderStatus?: OrderSummaryResponseV2OrderStatus;
  /** The status in the service's own words. */
  statusDescription?: string;
  orderDate?: Date;
  owner?: FixedOrderOwner;
  installationAddress?: {
    streetAddress?: string;
    postCode?: string;
    postPlace?: string;
    farId?: number;
  };
  /** The product's name. */
  subscriptionProduct?: string;
  plannedInformation?: {
    /** As the service words it, such as a quarter, or a day once that is planned. */
    plannedDate?: string | Date;
    projectLinks?: { type: LinkType; url: string }[];
  };
  productChanges?: FixedOrderSummaryLine[];
  priceSummary?: {
    totalPriceDuringCampaign?: number;
    totalPriceAfterCampaign?: number;
    totalOneTimeFees?: number;
    /** In months. */
    discountPeriod?: number;
  };
};

export type FixedOrderOwner = Omit<Person, 'birthDate' | 'identification'> & {
  isOrganization?: boolean;
  /** The whole address in one line. */
  address?: string;
  customerEmail?: string;
  customerPhoneNumber?: string;
};

export type FixedOrderSummaryLine = {
  productName?: string;
  productCategory: OrderSummaryLineV2ProductCategory;
  action: OrderSummaryLineV2Action;
  prices?: PricesByTerm;
  discounts?: DiscountsByTerm;
};
