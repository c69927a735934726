import type { ContactDetails, CustomerRecord } from '@/api-client/services/customers/types';
import type { SubscriptionIdentifier } from '@/api-client/services/fixed-consumer/types';
import type {
  FixedOrderSummary,
  FixedOrderSummaryLine,
} from '@/api-client/services/fixed-order-search/types';
import type { FixedDevice } from '@/api-client/services/fixed-subscription/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type { Role } from '@/api-client/shared-types';
import { type Access, monthlyDiscount, type Speed } from '../../catalogue/broadband';
import { makeAddress } from './customer';
import { both, local } from './text';

/** A place with internet or TV. */
export interface Place {
  id: number;
  /** As `makeAddress` takes it. */
  address: string;
}

/** Internet or TV at home. */
export interface FixedLine {
  /** Without the fields that follow from `speed`. */
  subscription: FixedSubscription;
  /** Missing for TV. */
  speed?: { access: Access; id: number };
  /** What the customer pays for the time being. */
  monthlyCampaignPrice?: number;
  devices: FixedDevice[];
  owner: CustomerRecord;
  payer: CustomerRecord;
  user: CustomerRecord;
}

interface FixedLineFacts {
  id: string;
  place: Place;
  self: CustomerRecord;
  owner?: CustomerRecord;
  payer?: CustomerRecord;
  monthlyCampaignPrice?: number;
  devices?: FixedDevice[];
  subscription?: Partial<FixedSubscription>;
}

export const streetOf = (address: string) => address.replace(/,.*/, '');

function makeFixedLine(
  { id, place, self, owner = self, payer = self, devices = [], subscription, ...facts }: FixedLineFacts,
  product: Pick<FixedSubscription, 'type' | 'category' | 'mainProduct'>,
): FixedLine {
  const { postalCode, postalPlace } = makeAddress(place.address);
  const roles: Role[] = [
    'USER',
    ...(payer === self ? ['PAYER' as const] : []),
    ...(owner === self ? ['OWNER' as const] : []),
  ];
  return {
    subscription: {
      id,
      ...product,
      address: {
        addressId: place.id,
        addressLine1: streetOf(place.address),
        postalCode,
        postalArea: postalPlace,
        addressType: 'STREET',
      },
      roles,
      products: [],
      legalOperations: ['change', 'move', 'terminate'],
      agreementInfo: { type: 'sdu' },
      ...subscription,
    },
    devices: devices.map((device) => ({ ...device, subscriptionId: id })),
    ...facts,
    owner,
    payer,
    user: self,
  };
}

export const makeBroadband = (access: Access, speedId: number, facts: FixedLineFacts): FixedLine => ({
  ...makeFixedLine(facts, { type: access, category: 'BB' }),
  speed: { access, id: speedId },
});

export const makeTv = (name: string, monthlyPrice: number, facts: FixedLineFacts): FixedLine =>
  makeFixedLine(
    { ...facts, subscription: { subscriptionName: name, ...facts.subscription } },
    {
      type: 'TV',
      category: 'TV',
      mainProduct: {
        productId: '65001',
        status: 'ACTIVE',
        productType: 'MAIN',
        names: { text: name, shortText: name },
        sortOrder: 2,
        prices: { MONTHLY: { amount: monthlyPrice } },
      },
    },
  );

/** Ids of devices are unique in the whole list. */
export const makeFixedDevice = (id: string, deviceName: string, rentalEquipment = true): FixedDevice => ({
  id,
  deviceName,
  rentalEquipment,
  imageUrl: local('/images/devices/router.png'),
});

/** Internet at home that the newer platform delivers; only the fixed-consumer service knows it. */
export interface ConsumerLine {
  identifier: SubscriptionIdentifier;
  speedId: number;
  circuitId: number;
  place: Place;
  router: { id: number; name: string; monthlyPrice: number };
  /** The speed that is on order. */
  orderedSpeedId?: number;
}

interface FixedOrderFacts extends FixedOrderSummary {
  self: CustomerRecord;
  contact: ContactDetails;
  place: Place;
  speed: Speed;
  /** What it costs to get connected. */
  establishment?: number;
  /** Ordered beside the broadband. */
  extraLines?: FixedOrderSummaryLine[];
}

const sum = (lines: readonly FixedOrderSummaryLine[], term: 'MONTHLY' | 'ONE_TIME') =>
  lines.reduce(
    (total, { prices, discounts }) =>
      total + (prices?.[term]?.amount ?? 0) + (discounts?.[term]?.price?.amount ?? 0),
    0,
  );

export function makeFixedOrder({
  self,
  contact,
  place,
  speed,
  establishment = 0,
  extraLines = [],
  ...facts
}: FixedOrderFacts): FixedOrderSummary {
  const { postalCode, postalPlace } = makeAddress(place.address);
  const { campaign, monthlyPrice, name } = speed;
  const discount = monthlyDiscount(speed);
  const lines: FixedOrderSummaryLine[] = [
    {
      productName: name,
      productCategory: 'SUBSCRIPTION',
      action: 'ORDERED',
      prices: { MONTHLY: { amount: monthlyPrice } },
      ...(discount && { discounts: { MONTHLY: discount } }),
    },
    {
      productName: both('Etablering', 'Connection'),
      productCategory: 'ESTABLISHMENT',
      action: 'ORDERED',
      prices: { ONE_TIME: { amount: establishment } },
    },
  ];
  return {
    owner: {
      firstName: self.firstName,
      ...(self.middleName && { middleName: self.middleName }),
      lastName: self.lastName,
      isOrganization: false,
      address: place.address,
      ...(contact.emailAddress && { customerEmail: contact.emailAddress }),
      ...(contact.phoneNumber && { customerPhoneNumber: contact.phoneNumber }),
    },
    installationAddress: {
      streetAddress: streetOf(place.address),
      postCode: postalCode,
      postPlace: postalPlace,
      farId: place.id,
    },
    subscriptionProduct: name,
    productChanges: [...(establishment ? lines : lines.slice(0, 1)), ...extraLines],
    priceSummary: {
      totalPriceDuringCampaign: (campaign?.price ?? monthlyPrice) + sum(extraLines, 'MONTHLY'),
      totalPriceAfterCampaign: monthlyPrice + sum(extraLines, 'MONTHLY'),
      totalOneTimeFees: establishment + sum(extraLines, 'ONE_TIME'),
      ...(campaign && { discountPeriod: campaign.months }),
    },
    ...facts,
  };
}
