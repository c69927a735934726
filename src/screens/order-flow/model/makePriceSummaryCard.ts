import { formatKroner } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeGroup } from '@/framework/content/commonItems';
import type { ContentItem, StackItem } from '@/framework/content/types';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';

/** What an order costs, all in kroner and added up already. */
export interface PriceSummary {
  monthlyFees?: MonthlyFee[];
  totalMonthlyCost: number;
  /** A note under the monthly total. */
  support?: string;
  oneTimeFees: OneTimeFee[];
  /** SIM cards that cost something. */
  simCards?: { key: string; isEsim: boolean; price: number }[];
  otherFees?: { key: string; name: string; price: number }[];
  totalOneTimeCost: number;
}

export interface MonthlyFee {
  key: string;
  newSubscriptionName: string;
  newSubscriptionPrice: number;
  addedProducts?: { productName: string; price?: number }[];
  /** Extra products that the customer keeps at their new price. */
  productsThatWillLoseCampaign: { inventoryId: string; name: string; newPrice: number }[];
  discountName?: string;
  /** Zero or negative. */
  discountPrice: number;
}

export interface OneTimeFee {
  key: string;
  subscriptionName: string;
  establishmentFee: number;
}

/** Both totals use the same row type, so that their dividers line up. */
const total = (key: string, textLeft: string, amount: number, info?: string): ContentItem => ({
  type: 'listStrongTextLeftRightInfo',
  key,
  props: { textLeft, textRight: formatKroner(amount), info, divider: true },
});

const row = (key: string, name: string, amount: number) => makePriceRow(key, name, formatKroner(amount));

function makeMonthlyRows(fee: MonthlyFee): ContentItem[] {
  const key = `monthly-${fee.key}`;
  const { addedProducts = [], productsThatWillLoseCampaign, discountName, discountPrice } = fee;
  return [
    row(key, fee.newSubscriptionName, fee.newSubscriptionPrice),
    ...addedProducts.flatMap(({ productName, price }, index) =>
      price ? row(`${key}-added-${index}`, productName, price) : [],
    ),
    ...(discountName || discountPrice
      ? [row(`${key}-discount`, discountName || getString('generic_campaign'), discountPrice)]
      : []),
    ...productsThatWillLoseCampaign.map(({ inventoryId, name, newPrice }) =>
      row(`${key}-kept-${inventoryId}`, name, newPrice),
    ),
  ];
}

function makeOneTimeRows(summary: PriceSummary): ContentItem[] {
  const { oneTimeFees, simCards = [], otherFees = [], totalOneTimeCost } = summary;
  if (!oneTimeFees.length && !simCards.length && !otherFees.length) return [];
  const feeName = getString('confirm_subscription_order_establishment_fee');
  return [
    ...oneTimeFees.map(({ key, establishmentFee }) => row(`one-time-${key}`, feeName, establishmentFee)),
    ...simCards.map(({ key, isEsim, price }) =>
      row(
        `one-time-sim-${key}`,
        getString(isEsim ? 'sim_select_type_digital' : 'sim_select_type_physical'),
        price,
      ),
    ),
    ...otherFees.map(({ key, name, price }) => row(`one-time-other-${key}`, name, price)),
    total('total-one-time', getString('change_subscription_price_list_one_time_fee_total'), totalOneTimeCost),
  ];
}

export const makePriceSummaryCard = (summary: PriceSummary): StackItem =>
  makeGroup('monthlyFees', [
    ...(summary.monthlyFees ?? []).flatMap(makeMonthlyRows),
    total(
      'total-monthly',
      getString('generic_monthly_total_price'),
      summary.totalMonthlyCost,
      summary.support,
    ),
    ...makeOneTimeRows(summary),
  ]);
