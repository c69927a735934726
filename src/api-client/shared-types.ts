import type {
  HandsetsV1BarringStatusStatus,
  HandsetsV1SimCardNetwork,
  HandsetsV1SimCardType,
  MobileSubscriptionRolesItem,
} from './value-sets';

/** One text of a product, found by its type, such as "ONE_LINE_DESCRIPTION". Some hold markup. */
export type TextEntry = { type: string; value: string };

/** All amounts are in kroner unless a field says otherwise. */
export type Amount = { amount: number };

/** One price of an internet, TV or security product, found by its type, such as "MONTHLY_LIST_PRICE". */
export type Price = { priceType: string; price: number };

/** The prices of an internet or TV product, by how often they are paid. */
export type PricesByTerm = Partial<Record<'MONTHLY' | 'ONE_TIME', Amount>>;
/** The amount is negative: it is added to the price of the same term. */
export type DiscountsByTerm = Partial<
  Record<'MONTHLY' | 'ONE_TIME', { price: Amount; effectiveNumberOfMonths?: number }>
>;

export type Address = {
  streetName?: string;
  streetNumber?: string;
  /** The letter after the number. */
  entranceCode?: string;
  postalCode?: string;
  postalPlace?: string;
};

/** A person or a company, as the owner, payer or user of a subscription. */
export type Person = {
  firstName?: string;
  middleName?: string;
  lastName?: string;
  birthDate?: Date;
  /** Any value marks a company. */
  organization?: unknown;
  organizationName?: string;
  /** Tells whether two records are the same person. */
  identification?: { id?: string };
};

/** What the logged-in customer is to a subscription. */
export type Role = MobileSubscriptionRolesItem;

/** A person or company of the customer register. */
export type Customer = Omit<Person, 'identification'> & {
  userId: string;
  isOrganization?: boolean;
  address?: Address;
  postalAddress?: Address;
};

export type SimCardType = HandsetsV1SimCardType;

/** The fields that a SIM card has wherever it is read; services add their own. */
export type SimCard = {
  /** The card's own number: a twin or data card has another than its subscription. */
  msisdn?: string;
  /** The serial number printed on the card. */
  iccId?: string;
  /** The name that the customer gave the card. */
  personalName?: string;
  /** "2G" is left on old cards only. */
  network?: HandsetsV1SimCardNetwork | '2G';
  barringStatus?: { barred?: boolean; status?: HandsetsV1BarringStatusStatus };
};

/** The answer of an order that went through. */
export type Receipt = { receiptId?: string };
