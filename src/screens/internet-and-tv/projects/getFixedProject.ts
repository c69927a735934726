import type {
  FixedOrderSummary,
  FixedOrderSummaryLine,
} from '@/api-client/services/fixed-order-search/types';
import { formatDate } from '@/core/dates';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { describePlannedDate, getStatusIcon, type StatusColour } from '../model/fixedLocations';

export interface OrderPrice {
  amount: number;
  name?: string;
  campaignDiscount?: number;
  /** In months. */
  campaignPeriod?: number;
}

/** An installation order, as the customer is to see it. */
export interface FixedProject {
  name: string;
  initials: string;
  address?: string;
  statusDescription?: string;
  status?: StatusColour;
  projectInfoUrl?: string;
  orderDate?: string;
  expectedDate?: string;
  contact: string;
  deliveryAddress: string;
  monthlyPrices?: OrderPrice[];
  oneTimePrices?: OrderPrice[];
  totalMonthly?: number;
  totalOneTime?: number;
}

const lines = (texts: (string | undefined)[], separator = '\n') => texts.filter(Boolean).join(separator);

function mapPrice(line: FixedOrderSummaryLine, type: 'MONTHLY' | 'ONE_TIME'): OrderPrice[] {
  const price = line.prices?.[type];
  const discount = line.discounts?.[type];
  if (!price) return [];
  return [
    {
      amount: price.amount ?? 0,
      name: line.productName,
      campaignDiscount: discount?.price?.amount,
      campaignPeriod: discount?.effectiveNumberOfMonths,
    },
  ];
}

/** Nothing when no order has the id, or the order has no owner. */
export function getFixedProject(
  orders: readonly FixedOrderSummary[],
  orderId: string,
): FixedProject | undefined {
  const order = orders.find((candidate) => candidate.orderId === orderId);
  if (!order?.owner) return undefined;
  const { owner, installationAddress, plannedInformation, productChanges, priceSummary } = order;
  const name = getCustomerDisplayName(owner);
  const phone = owner.customerPhoneNumber && formatMsisdn(owner.customerPhoneNumber);
  return {
    name,
    initials: getInitials(owner),
    address: installationAddress?.streetAddress,
    statusDescription: order.statusDescription,
    status: getStatusIcon(order.orderStatus),
    projectInfoUrl: plannedInformation?.projectLinks?.find(({ type }) => type === 'INFORMATION')?.url,
    orderDate: order.orderDate && formatDate(order.orderDate),
    expectedDate: describePlannedDate(order),
    contact: lines([name, owner.address, owner.customerEmail, phone]),
    deliveryAddress: lines([
      installationAddress?.streetAddress,
      lines([installationAddress?.postCode, installationAddress?.postPlace], ' '),
    ]),
    monthlyPrices: productChanges
      ?.filter(({ action }) => action !== 'REMOVED')
      .flatMap((line) => mapPrice(line, 'MONTHLY')),
    oneTimePrices: productChanges?.flatMap((line) => mapPrice(line, 'ONE_TIME')),
    totalMonthly: priceSummary?.totalPriceDuringCampaign,
    totalOneTime: priceSummary?.totalOneTimeFees,
  };
}
