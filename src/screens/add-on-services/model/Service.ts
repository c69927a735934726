import type { PriceEntry, ProductFamily } from '@/api-client/services/mobile-product/types';
import type { TextEntry } from '@/api-client/shared-types';

export type ServiceStatus = 'ORDERED' | 'ORDERING' | 'CANCELING' | 'ORDERABLE';

/** A button leads to an order or a cancellation, a switch does it at once, a radio button replaces another service. */
export type ServiceActionType = 'BUTTON' | 'TOGGLE' | 'RADIO_BUTTON';

export interface ExcludedProduct {
  productId: number;
  productName?: string;
}

/** An extra that a subscription has (one record for each time that it has it) or can order. */
export interface Service {
  msisdn: string;
  familyID: number;
  familyCategory?: string;
  familyTag: string;
  familyDescription?: string;
  name: string;
  oneLineDescription: string;
  longDescription: string;
  productId: number;
  isCancellable?: boolean;
  isDataProduct?: boolean;
  /** Adds an amount of data once. */
  isDataServiceOrder: boolean;
  isRoaming?: boolean;
  mustBePaidPrivately?: boolean;
  isMultipleInstancesAllowed?: boolean;
  productServiceTag: string;
  proofOfInsurance: string;
  /** The id with which an order removes it. */
  inventoryId?: string;
  prices?: PriceEntry[];
  /** An order for the product is under way. */
  isPending: boolean;
  validTo?: Date;
  status: ServiceStatus;
  isSwitchable: boolean;
  businessPricesAreHidden?: boolean;
  isActiveToggledOff?: boolean;
  sortOrder: number;
  texts: TextEntry[];
  /** The subscription has it; otherwise it is an offer. */
  isInventory: boolean;
  actionType: ServiceActionType;
  /** What the subscription would lose by ordering this. */
  excludeProducts: ExcludedProduct[];
  contractText?: string;
  /** The alternatives to a service with a radio button. */
  radioGroup?: Service[];
  includedInSubscription?: boolean;
  isSpeciallyRecommended?: boolean;
}

export interface ServiceFamily
  extends Pick<
    ProductFamily,
    'isHighlighted' | 'isSwitchable' | 'isToggleable' | 'isMutuallyExclusive' | 'texts'
  > {
  id: number;
  sortOrder: number;
  name: string;
  category: string;
  data: Service[];
}
