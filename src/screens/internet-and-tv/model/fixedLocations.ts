import type { FixedOrderSummary } from '@/api-client/services/fixed-order-search/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type {
  OrderSummaryLineV2ProductCategory,
  OrderSummaryResponseV2OrderStatus,
} from '@/api-client/value-sets';
import { bySortOrder, sortByCriteria, withoutTheUndefined } from '@/core/arrays';
import { formatDate } from '@/core/dates';
import { getCustomerDisplayName } from '@/core/format/names';
import { getMsisdn } from '@/core/format/phoneNumbers';

export type StatusColour = 'info' | 'critical' | 'warning' | 'success';

export interface FixedSubscriptionRow {
  id: string;
  name: string;
  address: string;
  /** Only fixed mobile broadband has a type and a number. */
  type?: 'FMBB';
  msisdn?: string;
}

/** An order that is being delivered. */
export interface FixedProjectInfo {
  orderId: string;
  subscriptionId?: string;
  orderStatus?: OrderSummaryResponseV2OrderStatus;
  address: string;
  /** Name of the customer who ordered. */
  name: string;
  statusDescription: string;
  statusIcon: StatusColour;
  /** Names of the ordered products. */
  tv?: string;
  internet?: string;
}

/** What one card shows: all that the customer has at one address, or one order. */
export interface FixedLocation {
  addressId?: string | number;
  sortOrder: number;
  tv: FixedSubscriptionRow[];
  fixed: FixedSubscriptionRow[];
  project?: FixedProjectInfo;
}

const statusColours: Partial<Record<OrderSummaryResponseV2OrderStatus, StatusColour>> = {
  OPEN: 'info',
  CANCELLED: 'critical',
  WAITING_FOR_CONSENT: 'warning',
  INSTALLATION: 'success',
  UNKNOWN: 'info',
};

/** Stands for the colour and the icon of a status tag. */
export const getStatusIcon = (
  status: OrderSummaryResponseV2OrderStatus | undefined,
): StatusColour | undefined => status && statusColours[status];

export const isCancelled = ({ orderStatus }: Pick<FixedOrderSummary, 'orderStatus'>): boolean =>
  !!orderStatus?.startsWith('CANCELLED');

/** When an order is to be delivered, as far as that is planned. */
export function describePlannedDate(order: FixedOrderSummary): string | undefined {
  const planned = isCancelled(order) ? undefined : order.plannedInformation?.plannedDate;
  return planned instanceof Date ? formatDate(planned) : planned;
}

/** Nothing for a subscription that can't be named or opened. */
function transformSubscriptionV2(subscription: FixedSubscription): FixedSubscriptionRow | undefined {
  const { id, type, mainProduct, directoryNumber } = subscription;
  const name = mainProduct?.names?.shortText || mainProduct?.names?.text;
  const address = subscription.address?.addressLine1;
  if (!name || !address) return undefined;
  if (type !== 'FMBB') return { id, name, address };
  const msisdn = getMsisdn(directoryNumber);
  return msisdn ? { id, name, address, type, msisdn } : undefined;
}

const lists = { TV: 'tv', BB: 'fixed' } as const;

/** One entry an address, the chosen address first. */
function mapSubscriptionsToCards(
  subscriptions: readonly FixedSubscription[],
  primaryAddressId?: string,
): FixedLocation[] {
  const locations: FixedLocation[] = [];
  for (const subscription of subscriptions) {
    const { category, address, mainProduct } = subscription;
    const list = category === 'TV' || category === 'BB' ? lists[category] : undefined;
    const row = transformSubscriptionV2(subscription);
    if (!list || !row) continue;
    // Addresses without an id can't be compared.
    const addressId = address?.addressId ? String(address.addressId) : undefined;
    const sortOrder = mainProduct?.sortOrder ?? 0;
    let location = locations.find((entry) => addressId && entry.addressId === addressId);
    if (!location) {
      location = { addressId, sortOrder, tv: [], fixed: [] };
      locations.push(location);
    }
    location.sortOrder = Math.min(location.sortOrder, sortOrder);
    location[list].push(row);
  }
  return sortByCriteria(
    locations,
    ({ addressId }) => !!primaryAddressId && addressId === primaryAddressId,
    bySortOrder,
  );
}

function toProjectInfo(order: FixedOrderSummary): FixedProjectInfo | undefined {
  const { orderId, subscriptionId, orderStatus, owner, statusDescription, productChanges } = order;
  const address = order.installationAddress?.streetAddress;
  if (!address || !orderId || !owner || !statusDescription) return undefined;
  const productOf = (category: OrderSummaryLineV2ProductCategory) =>
    productChanges?.find((line) => line.productCategory === category && line.action !== 'REMOVED')
      ?.productName;
  return {
    orderId,
    subscriptionId,
    orderStatus,
    address,
    name: getCustomerDisplayName(owner),
    statusDescription,
    statusIcon: getStatusIcon(orderStatus) ?? 'info',
    tv: productOf('TV'),
    internet: productOf('SUBSCRIPTION'),
  };
}

const mapOrdersToCards = (
  orders: readonly FixedOrderSummary[],
): (FixedLocation & { project: FixedProjectInfo })[] =>
  withoutTheUndefined(
    orders.map((order) => {
      const project = toProjectInfo(order);
      return (
        project && { addressId: order.installationAddress?.farId, sortOrder: 0, tv: [], fixed: [], project }
      );
    }),
  );

/** Open orders, then addresses, then cancelled orders. A delivered order has become a subscription. */
export function makeFixedLocations(
  orders: readonly FixedOrderSummary[] = [],
  subscriptions: readonly FixedSubscription[] = [],
  primaryAddressId?: string,
): FixedLocation[] {
  const projects = mapOrdersToCards(orders).filter(({ project }) => project.orderStatus !== 'COMPLETED');
  return [
    ...projects.filter(({ project }) => !isCancelled(project)),
    ...mapSubscriptionsToCards(subscriptions, primaryAddressId),
    ...projects.filter(({ project }) => isCancelled(project)),
  ];
}
