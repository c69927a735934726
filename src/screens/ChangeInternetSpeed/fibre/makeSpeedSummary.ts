import type { CustomerRecord } from '@/api-client/services/customers/types';
import type { FixedOrderLine, FixedOrderValidation } from '@/api-client/services/fixed-order/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { getMonthsDiscountedText } from '@/core/format/months';
import { formatShortPrice } from '@/core/format/numbers';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getPriceAndDiscountFromFixedOrder } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makePriceRow } from '@/screens/shared/makePriceRow';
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

interface Discount {
  amount?: number;
  effectiveNumberOfMonths?: number;
}

/** The service gives a discount as a negative amount. */
const makeRows = (
  key: string,
  name: string,
  price: number,
  discount: Discount | undefined,
  format: (amount: number) => string,
): ContentItem[] => [
  makePriceRow(key, name, format(price)),
  ...(discount?.amount === undefined
    ? []
    : [
        makePriceRow(
          `${key}_campaign`,
          nameCampaign(discount.effectiveNumberOfMonths),
          format(discount.amount),
        ),
      ]),
];

function makePriceStack(validation: FixedOrderValidation, oldSpeed: string): ContentItem {
  const lines = getOrderLines(validation);
  const isNew = (line: FixedOrderLine): line is FixedOrderLine & { productName: string } =>
    line.action === 'NEW' && !!line.productName;
  // Two lines of an order may be alike.
  const priced = lines.filter(isNew).map((line, place) => ({
    place,
    name: line.productName,
    // One-time charges get no monthly row, which would say "0,-".
    isMonthly: !!line.prices?.MONTHLY || !line.prices?.ONE_TIME,
    ...getPriceAndDiscountFromFixedOrder(line),
  }));
  const oneTimeRows = priced.flatMap(({ place, name, oneTimeListPrice, oneTimeDiscount }) =>
    oneTimeListPrice
      ? makeRows(`once_${place}`, name, oneTimeListPrice, oneTimeDiscount, formatShortPrice)
      : [],
  );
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
          ...priced
            .filter(({ isMonthly }) => isMonthly)
            .flatMap(({ place, name, monthlyListPrice, monthlyDiscount }) =>
              makeRows(`monthly_${place}`, name, monthlyListPrice, monthlyDiscount, pricePerMonth),
            ),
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
