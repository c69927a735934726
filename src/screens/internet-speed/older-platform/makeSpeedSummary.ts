import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { FixedOrderLine, FixedOrderValidation } from '@/api-client/services/fixed-order/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { getMonthsDiscountedText } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceAndDiscountFromFixedOrder } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import { makeSpeedChangeCard, makeTotalRow } from '../makeSpeedCards';
import {
  getMonthlyTotal,
  getOneTimeTotal,
  getOrderLines,
  getProductName,
  getTerminationFee,
  needsEquipment,
} from './speedOrder';

const orUnknown = (amount: number | undefined, format: (amount: number) => string) =>
  amount === undefined ? getString('generic_unknown') : format(amount);

function nameCampaign(months: number | undefined): string {
  const campaign = getString('generic_campaign');
  if (!months) return campaign;
  // The text for several has no singular.
  return months === 1
    ? `${campaign} ${getMonthsDiscountedText(months)}`
    : getString('ChangeInternetSpeedSummaryScreen:campaign_months__format', { months });
}

interface Charge {
  price: number;
  /** Its amount is negative. */
  discount: { amount?: number; effectiveNumberOfMonths?: number } | undefined;
  format: (amount: number) => string;
}

const makeRows = (key: string, name: string, { price, discount, format }: Charge): OptionalItem[] => [
  makePriceRow(key, name, format(price)),
  discount?.amount !== undefined &&
    makePriceRow(`${key}_campaign`, nameCampaign(discount.effectiveNumberOfMonths), format(discount.amount)),
];

const isNew = (line: FixedOrderLine): line is FixedOrderLine & { productName: string } =>
  line.action === 'NEW' && !!line.productName;

function makePriceStack(validation: FixedOrderValidation, oldSpeed: string): ContentItem {
  const lines = getOrderLines(validation);
  // Two lines of an order may be alike, so the keys name their places.
  const monthlyRows = lines.filter(isNew).flatMap((line, place) => {
    // One-time charges get no monthly row, which would say "0,-".
    if (line.prices?.ONE_TIME && !line.prices.MONTHLY) return [];
    const { monthlyListPrice: price, monthlyDiscount: discount } = getPriceAndDiscountFromFixedOrder(line);
    return makeRows(`monthly_${place}`, line.productName, { price, discount, format: pricePerMonth });
  });
  const oneTimeRows = lines.filter(isNew).flatMap((line, place) => {
    const { oneTimeListPrice: price, oneTimeDiscount: discount } = getPriceAndDiscountFromFixedOrder(line);
    if (!price) return [];
    return makeRows(`once_${place}`, line.productName, { price, discount, format: formatShortPrice });
  });
  const terminationRows = lines.flatMap((line, place) => {
    const fee = getTerminationFee(line);
    const { productName = oldSpeed } = line;
    const name = getString('order_summary_termination_fee__format', { productName });
    return fee ? makePriceRow(`termination_${place}`, name, formatShortPrice(fee)) : [];
  });
  const oneTimeTotal = getOneTimeTotal(validation);
  return makeScreenStack(
    [
      {
        blocks: [
          ...monthlyRows,
          makeTotalRow(
            'total_monthly',
            getString('generic_monthly_total_price'),
            orUnknown(getMonthlyTotal(validation), pricePerMonth),
          ),
        ],
      },
      {
        blocks: [
          ...oneTimeRows,
          ...terminationRows,
          (oneTimeTotal !== 0 || lines.some(({ prices }) => prices?.ONE_TIME)) &&
            makeTotalRow(
              'total_one_time',
              getString('generic_total_one_time_fees'),
              orUnknown(oneTimeTotal, formatShortPrice),
            ),
        ],
      },
    ],
    'price_stack',
    { canvas: true },
  );
}

const makeEquipmentRows = (): ContentItem[] => [
  {
    type: 'titleText',
    key: 'equipment',
    props: { title: getString('ChangeInternetSpeedSummaryScreen:new_equipment') },
  },
  makePriceRow(
    'modem',
    getString('ChangeInternetSpeedSummaryScreen:change_speed_modem'),
    formatShortPrice(0),
  ),
];

/** What changes with the speed, and what it costs. */
export function makeSpeedSummary(
  validation: FixedOrderValidation,
  subscription: FixedSubscription,
  customer: CustomerRecord,
): ScreenSection[] {
  const { subscriptionName, mainProduct, address } = subscription;
  const { MONTHLY, MONTHLY_DISCOUNTED_PRICE } = mainProduct?.prices ?? {};
  const oldPrice = (MONTHLY_DISCOUNTED_PRICE ?? MONTHLY)?.amount;
  const hasEquipment = needsEquipment(validation);
  const card = makeSpeedChangeCard({
    customer,
    address: address?.addressLine1,
    from:
      subscriptionName && oldPrice !== undefined
        ? { name: subscriptionName, monthlyPrice: oldPrice }
        : undefined,
    to: { name: getProductName(validation), monthlyPrice: getMonthlyTotal(validation) },
    equipment: hasEquipment ? makeEquipmentRows() : [],
  });
  return [
    {
      key: 'change',
      data: [
        card,
        hasEquipment && {
          type: 'disclaimerText',
          key: 'delivery',
          props: { text: getString('ChangeInternetSpeedSummaryScreen:equipment_delivery') },
        },
      ],
    },
    {
      key: 'price',
      title: getString('generic_price'),
      data: [makePriceStack(validation, subscriptionName ?? '')],
    },
  ];
}
